namespace Vornic;

/// <summary>The place in the camp where a drop lies.</summary>
public enum CampDropPoint
{
    None,
    Ad,
    Warm,
    Taletelling,
    Dance,
    Movie,
    Slider,
    Cook,
    Npc = 1001,
}
