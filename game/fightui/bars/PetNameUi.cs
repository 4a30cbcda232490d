/*
 * Shows a name that follows a node; health shares change nothing here.
 */
namespace Vornic;

public sealed class PetNameUi : FollowingAttrUi
{
    public Text NameText = null!;

    public void SetName(string name) => NameText.Content = name;
}
