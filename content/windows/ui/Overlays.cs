namespace Vornic.Content;

/// <summary>What lies over all windows.</summary>
static class Overlays
{
    /// <summary>Unseen; it takes every touch.</summary>
    [Template("Prefabs/UI/TouchMask")]
    static Node TouchMask()
    {
        var mask = new Node("TouchMask");
        mask.Add<Area>().Stretch();
        mask.Add<Image>();
        mask.Add<Button>();
        return mask;
    }

    /// <summary>Wraps a window that has none.</summary>
    [Template("Prefabs/UI/Canvas")]
    static Node Canvas()
    {
        var canvas = new Node("Canvas");
        canvas.Add<Canvas>();
        return canvas;
    }

    /// <summary>Its words are its own: the table of texts may be what is missing.</summary>
    [Template("Prefabs/UI/StartFailure")]
    static Node StartFailure()
    {
        var notice = new Node("StartFailure");
        notice.Add<Canvas>(c => c.Order = 1000);
        var plate = Kit.Plate(notice, "plate", Look.Slate, 960, 1100);
        Kit.Text(plate, "title", 860, 90, 60, text: "The game can't start").Top(60);
        var cause = Kit.Text(plate, "cause", 860, 640, 36, wraps: true);
        var quit = Kit.Button(plate, "Quit", Look.Red, 420, 130, text: "Quit").Bottom(60);
        notice.Add<StartFailure>(f => (f.Cause, f.Quit) = (cause.Get<Text>()!, quit.Get<Button>()!));
        return notice;
    }

    [Template("Prefabs/UI/ConfirmOutUI")]
    static Node QuitHint()
    {
        var hint = new Node("ConfirmOutUI");
        hint.Add<Area>(a =>
        {
            a.AnchorMin = a.AnchorMax = new(.5f, 0);
            a.Place = new(0, 320);
            a.Size = new(760, 110);
        });
        Kit.Plate(hint, "plate", Look.Dark, 760, 110);
        Kit.Text(hint, "text", 700, 90, 40);
        return hint;
    }
}
