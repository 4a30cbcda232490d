/*
 * Offers the command "bestiary", which plays monsters in a real fight scene and joins the pictures
 * into PNG sheets. Run opens one host and starts the game; without kinds it writes one sheet of
 * all monsters, otherwise one sheet for each kind. Enter makes a fresh scene with a harmless hero,
 * Put places monsters in it, and Snapshots moves the game clock and takes the pictures. Write
 * comes last, as it also disposes the bitmaps it is given. The exit code is 1 if the game counted
 * any exception, even though the pictures are written.
 */
using SkiaSharp;
using Vornic.Data;

namespace Vornic.Tools;

/// <summary>Draws monsters as a player sees them in a fight: all kinds side by side, or the entrance, attacks and death of one kind as strips of pictures.</summary>
static class Bestiary
{
    const float Frame = 1 / 30f;
    const int Height = 960,
        MomentsOfStrip = 8;

    /// <summary>The part of the screen that is shown in a strip.</summary>
    static readonly SKRectI shown = new(40, 130, 500, 730);

    [Tool]
    static Command Offer()
    {
        var folder = new Argument<string>("folder");
        var kinds = new Argument<int[]>("kinds") { Description = "Rows of Monster.csv; without any, all side by side.", Arity = ArgumentArity.ZeroOrMore };
        kinds.AcceptOnlyMonsters();
        var command = new Command("bestiary", "Draws monsters at the size they have in a fight.") { folder, kinds };
        command.SetAction(said => Run(said.GetRequiredValue(folder), said.GetValue(kinds) ?? []));
        return command;
    }

    static int Run(string folder, int[] kinds)
    {
        Directory.CreateDirectory(folder);
        var data = Directory.CreateTempSubdirectory("bestiary");
        // The block closes the host before the temporary folder is deleted, since the host writes
        // its pictures there.
        using (var host = PictureHost.Open(540, Height))
        {
            TrialStage.StartGame(host);
            var camera = new Snapshots(host, Path.Combine(data.FullName, "picture.png"));
            if (kinds.Length == 0)
                Write([SideBySide(camera)], new(0, 0, 540, Height), Path.Combine(folder, "all.png"));
            foreach (int kind in kinds)
                Write(Strips(camera, kind), shown, Path.Combine(folder, $"{kind}.png"));
        }
        data.Delete(recursive: true);
        return ExceptionGuard.ExceptionCount == 0 ? 0 : 1;
    }

    /// <summary>
    /// All pictures go through the same file, so each has to be decoded before the next is drawn;
    /// Take does both in one call.
    /// </summary>
    sealed class Snapshots(Host host, string file)
    {
        public void Wait(float seconds)
        {
            // Stopping at half a frame rounds to the nearest number of steps and absorbs the
            // rounding errors of the subtraction. A wait of .1 makes three steps, and one below
            // half a frame makes none.
            for (; seconds > Frame / 2; seconds -= Frame)
                host.Step(Frame);
        }

        /// <summary>Takes a picture after the given seconds.</summary>
        public SKBitmap Take(float seconds)
        {
            // One frame is left for StepAndDraw, so .4 seconds are eleven silent steps and a drawn
            // one.
            Wait(seconds - Frame);
            // Monsters and effects may have appeared during the wait, so their models are prepared
            // before the drawing.
            Models.Prepare(General.gameRoot).Wait();
            host.StepAndDraw(Frame, file);
            return SKBitmap.Decode(file);
        }

        /// <summary>
        /// The first picture comes after an eighth of the time, not at its start. Each eighth is
        /// rounded to whole frames: 3.7 seconds give eight times 14 frames, about 3.73 seconds.
        /// </summary>
        public List<SKBitmap> Strip(float seconds) => [.. Enumerable.Range(0, MomentsOfStrip).Select(_ => Take(seconds / MomentsOfStrip))];
    }

    /// <summary>An empty square, with a hero who neither shoots nor dies.</summary>
    static FightScene Enter(Snapshots camera)
    {
        var scene = TrialStage.Enter(stage => stage.Objective<KillMonstersMode>(10, line: [6731]), ["90001,1;0,RNode,1001,2,9999,1,9999,0,0,0,1"]);
        // Put takes the first wave of the manager, so a wave must exist before its timer is
        // destroyed.
        camera.Wait(4);
        scene.m_WaveMgr.GetTimerMgr().Destroy(); // keeps the peddler and other waves away
        scene.m_MainPlayerComp.m_Fight.SetRadius(0);
        scene.m_MainPlayerComp.m_PlayerData.SetProtectTime(1e6f);
        return scene;
    }

    /// <summary>Places a monster at a point of the screen, in units from the hero.</summary>
    static Monster Put(FightScene scene, int kind, float x, float y)
    {
        var wave = scene.m_WaveMgr.m_Wave.Values[0];
        // The axes of the screen are turned by 30 degrees against those of the world. A point 8
        // units up the screen lies at about (4, 6.93) from the hero.
        var place = scene.m_MainPlayer.Position + new Vector3(x * .866f + y * .5f, y * .866f - x * .5f, 0);
        // The new monster is the last of the wave's list. Its position is set again after the
        // creation, so it stands exactly at the place.
        wave.CreateFassionMonster(kind, place);
        wave.m_Monsters[^1].Node.Position = place;
        return wave.m_Monsters[^1];
    }

    /// <summary>Fills one screen after another, with each kind from the front and from behind.</summary>
    static List<SKBitmap> SideBySide(Snapshots camera)
    {
        // Bosses and rows with a tag above 20000 need more room. They come four to a screen, in
        // two columns 4.8 apart by row; the others come fourteen to a screen, in four columns 2.7
        // apart by row.
        var rows = TemplateHelper.MosterData.items.ToLookup(row => row.type == (int)Monster.MonsterType.Boss || row.tag > 20000);
        return [.. rows[false].Chunk(14).Select(some => Screen(some, 2, 2.7f)), .. rows[true].Chunk(4).Select(some => Screen(some, 1, 4.8f))];

        SKBitmap Screen(MonsterItem[] kinds, int pairs, float apart)
        {
            var scene = Enter(camera);
            for (int i = 0; i < kinds.Length * 2; i++)
            {
                // Skips the monster's entrance.
                General.camerMoveToBossHelper.Enabled = true;
                // Each kind takes two neighbouring places, which i / 2 maps to the same row. With
                // two pairs the columns are at -3.75, -1.25, 1.25 and 3.75, with one pair at -2.5
                // and 2.5.
                var monster = Put(scene, kinds[i / 2].tag, (i % (pairs * 2) + .5f) * 5 / pairs - 5, (pairs == 1 ? 7 : 8) - i / (pairs * 2) * apart);
                monster.SetActEnable(false);
                monster.SetCollisionEnable(false);
                monster.SetAbsSpeed(default);
                (monster.Enabled, monster.Node.LocalAngles) = (false, new(0, 0, i % 2 == 0 ? 170 : -10));
                Events.MonsterHpStateChange.Send(monster.m_Guid, false);
            }
            return camera.Take(.4f);
        }
    }

    static List<List<SKBitmap>> Strips(Snapshots camera, int kind)
    {
        var scene = Enter(camera);
        var monster = Put(scene, kind, 1.5f, 4.5f);
        // Kept so that every attack and the death can be shown inside the same cut of the screen.
        var home = monster.Node.Position;
        var strips = new List<List<SKBitmap>>();
        if (monster.Get<AIBossShow3001>() is { } entrance)
        {
            camera.Wait(1.4f);
            strips.Add(camera.Strip(3.7f));
            // The attacks are timed only after the entrance is over.
            while (entrance.IsAlive())
                camera.Wait(Frame);
        }
        // The list is copied first, because the game runs on inside the loop and may change the
        // components.
        foreach (var act in monster.Node.Components.OfType<SkillAct>().ToList())
        {
            // The first use of the attack tells how long the next one will take.
            double began = Await(act, true);
            float seconds = (float)(Await(act, false) - began);
            // Waits for the attack's next use, so that the strip begins with it; the extra .3
            // seconds show how it ends.
            Await(act, true);
            strips.Add(camera.Strip(seconds + .3f));
        }
        monster.Node.Position = home;
        // Reached by a kind with neither entrance nor attacks, so its sheet has more than the
        // death.
        if (strips.Count == 0)
            strips.Add(camera.Strip(1)); // walking, or sleeping
        // Damage of the full remaining health kills it, and the strip follows at once to catch the
        // start of the death.
        monster.OnDamage(monster.m_Hp, 0);
        strips.Add(camera.Strip(monster.IsBoss ? 2.4f : 1.2f));
        return strips;

        // Between its attacks the monster is held at its first position.
        double Await(SkillAct act, bool underWay)
        {
            // Gives up after 40 seconds of game time and returns the time all the same. An attack
            // that never starts thus measures 0 seconds and gets a strip of eight consecutive
            // frames. The position is left alone while a skill is in use, so attacks that move the
            // monster are shown as they are.
            for (double end = Time.Total + 40; act.UnderWay != underWay && Time.Total < end; camera.Wait(Frame))
                if (!monster.m_UsingSkill)
                    monster.Node.Position = home;
            return Time.Total;
        }
    }

    static void Write(List<List<SKBitmap>> rows, SKRectI part, string path)
    {
        // The longest row sets the width. Four strips of eight pictures, each cut to 460 by 600,
        // give 3680 by 2400 pixels.
        using var sheet = new SKBitmap(rows.Max(row => row.Count) * part.Width, rows.Count * part.Height);
        using var canvas = new SKCanvas(sheet);
        foreach (var (y, row) in rows.Index())
        foreach (var (x, picture) in row.Index())
        {
            using var image = SKImage.FromBitmap(picture);
            // Drawn two pixels smaller than its cell, which leaves thin gaps between the pictures.
            canvas.DrawImage(image, part, SKRect.Create(x * part.Width, y * part.Height, part.Width - 2, part.Height - 2), SKSamplingOptions.Default);
            picture.Dispose();
        }
        using var file = File.Create(path);
        sheet.Encode(file, SKEncodedImageFormat.Png, 100);
        Console.WriteLine(path);
    }
}
