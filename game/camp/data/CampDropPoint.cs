namespace Vornic;

/// <summary>Where in the camp a drop lies.</summary>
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
