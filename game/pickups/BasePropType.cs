/*
 * Lists what a BaseResProp can hold; the member's name becomes the item name.
 */
namespace Vornic;

public enum BasePropType
{
    energy = 7004,
    MDT,
}
