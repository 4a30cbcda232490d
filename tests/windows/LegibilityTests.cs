/*
 * Opens the windows one after another and looks for texts that can't be read and lists that show
 * nothing. Both tours collect their findings and assert at the end, so one run names each problem
 * with its window. The last test feeds the checker itself with texts that are known to be bad.
 */
using Vornic.Tools;

namespace Vornic.Tests;

/// <summary>All windows are opened in every language, and each text has to fit.</summary>
public class LegibilityTests : RunningGame
{
    public LegibilityTests() => Screens.Begin(host);

    [Theory, InlineData("en"), InlineData("zh"), InlineData("zh_tw"), InlineData("de"), InlineData("ja"), InlineData("ko"), InlineData("fr"), InlineData("ru")]
    public void EveryTextCanBeRead(string language)
    {
        var slips = new List<string>();
        // The window is looked up by its id while the tour stands at it, so the checks belong
        // inside the loop.
        foreach (string id in Screens.Tour(host, language, Screens.Built))
        {
            Steps(40);
            slips.AddRange(Legibility.Slips(UIManager.Instance.GetPanelCompent(id)!.Node).Select(slip => $"{id}: {slip}"));
        }
        Assert.Empty(slips);
    }

    /// <summary>What a picture doesn't show nobody looks at, so the samples give each list something.</summary>
    [Fact]
    public void EveryListIsFilled()
    {
        var empty = new List<string>();
        foreach (string id in Screens.Tour(host, "en", Screens.Built.Except([Wndid.RewardEffectUi]))) // its icons fly only when something is won
        {
            Steps(40);
            var window = UIManager.Instance.GetPanelCompent(id)!.Node;
            var parts = window.GetAll<Component>(includeInactive: true);
            foreach (var part in window.GetAll<Component>())
            foreach (var list in part.GetType().GetFields().Where(field => field.FieldType.Name == typeof(ListCells<>).Name))
            {
                object template = list.FieldType.GetField("Template")!.GetValue(list.GetValue(part))!;
                // The template itself doesn't count: a list is filled if another component of the
                // same type exists, even an inactive one.
                if (!parts.Exists(cell => cell != template && cell.GetType() == template.GetType()))
                    empty.Add($"{id}: {list.Name}");
            }
        }
        Assert.True(empty.Count == 0, string.Join(", ", empty));
    }

    [Theory]
    [InlineData("Donaudampfschifffahrtsgesellschaftskapitän", 0, 300, "is shrunk to")]
    [InlineData("over", 30, 0, "is written over \"under\"")]
    [InlineData("beyond", 520, 0, "is cut off")]
    [InlineData("\ue123", 0, 300, "has a letter that no font has")]
    public void WhatCannotBeReadIsNamed(string content, float x, float y, string slip)
    {
        var window = new Node("window", UIManager.Instance.m_TopCanvasTsf);
        window.Add<WidgetArea>();
        // Both boxes are 200 by 60. An offset of 30 lets them overlap, 300 keeps them apart, and
        // 520 pushes the second over the edge.
        foreach (var (words, at) in new[] { ("under", Vector2.Zero), (content, new(x, y)) })
        {
            var text = new Node(words, window).Add<Text>();
            (text.Content, text.Area.Size, text.Area.Offset) = (words, new(200, 60), at);
        }
        // Single also proves that the harmless text "under" isn't reported.
        Assert.Contains(slip, Assert.Single(Legibility.Slips(window)));
    }
}
