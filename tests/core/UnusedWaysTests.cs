/*
 * Runs features end to end in a started game or on bare nodes, and checks what they leave behind:
 * positions, nodes, texts, loaded assets or a network request. Most of them need time to pass, so
 * the tests advance the game by steps or seconds between the call and the check. The posting test
 * plays the server itself and so needs a second thread.
 */
using System.Net;
using System.Net.Sockets;
using Vornic.Util;

namespace Vornic.Tests;

/// <summary>Features that work although nothing in the game leads to them yet.</summary>
public class UnusedWaysTests : RunningGame
{
    [Fact]
    public void TheBentRoadRunsStraightThenRoundAndNeverTears()
    {
        var road = new Node();
        var group = new Node("pieces", road).Add<CurveGroup>();
        for (int i = 0; i < 22; i++)
            new Node("piece", group.Node).Add<Curve>();
        road.Add<CurveCtrol>(curve => (curve.Offset, curve.StartZ) = (5, -11));
        Seconds(10);
        // Sorting by Z gives the order along the road, because the bend covers about 5 of its
        // radius of 10, far less than a quarter circle.
        var places = group.Node.Children.Select(piece => piece.Position).OrderBy(at => at.Z).ToList();
        Assert.InRange(places[0].Z, -11.2f, -10);
        Assert.All(places.Zip(places.Skip(1), Vector3.Distance), gap => Assert.Equal(1, gap, .02f));
        Assert.All(places.Where(at => at.Z <= 4), at => Assert.Equal(0, at.Y));
        // The bend is an arc of radius 10 around (0, -10, 5), which meets the flat part at Z = 5
        // and height 0.
        Assert.Equal(10, Vector3.Distance(places[^1], new(0, -10, 5)), .06f);
    }

    [Fact]
    public void ABannerStandsOnceAndBlocksNothing()
    {
        StartPastLogo();
        General.adManager.LoadBannerAd();
        General.adManager.LoadBannerAd();
        // The banner must outlast a change of scene, and neither that nor the second load may add
        // another.
        General.mg.gGameCtrl.ChangeToMainScene(false);
        Seconds(1);
        Assert.Single(UIManager.Instance.m_TopCanvasTsf.Children, node => node.Name.StartsWith("AdBanner"));
        Assert.False(General.mg.gGameCtrl.GetHasGlobalTouchMask());
    }

    [Fact]
    public void TheLogoShowsWhatThePackageTellsWhileItStands()
    {
        Game.Start();
        Steps(5);
        var logo = UIManager.Instance.GetOpenPanelCompent<LogoUi_Logic>(Wndid.LogoPanel)!;
        var line = logo.Node.FindDescendant("txt_tips")!.Get<Text>()!;
        // The bar follows the files, 2 / 8 = .25, not the bytes, which would give .3. The shifts
        // make 5 MB and 1.5 MB, with 1 MB = 1 << 20 bytes.
        Package.SendMessage(new LoadingMessage.DownloadProgress(TotalFiles: 8, FilesDone: 2, TotalBytes: 5 << 20, BytesDone: 3 << 19));
        Assert.Equal((.25f, "2/8 1.5MB/5.0MB"), (logo.Node.GetBelow<Slider>(includeInactive: true)!.Value, line.Content));
        Package.SendMessage(new LoadingMessage.StepChanged("Tidying"));
        Assert.Equal("Tidying", line.Content);
    }

    [Fact]
    public void ThoseWhoAskForOneLocationShareItsLoad()
    {
        const string picture = "Kit/Glow";
        StartPastLogo();
        var assets = ResManager.Instance;
        // Lets go of the picture first, so that the requests below find a load under way and not a
        // finished one.
        assets.ReleaseHandler(picture);
        Sprite? called = null;
        assets.LoadSprite(picture, sprite => called = sprite);
        var unkept = assets.LoadAssetAsync<Sprite>(picture, isCache: false);
        Assert.Equal((true, false), (assets.AssetInLoading(picture), unkept.IsCompleted));
        Steps(4);
        Assert.True(unkept.IsCompleted);
        Assert.All([called, assets.LoadAssetSync<Sprite>(picture)], sprite => Assert.Same(Sprites.Find(picture), sprite));

        // A location that holds another type gives null, just as an unknown one does.
        Assert.Null(assets.LoadAssetSync<Sound>(picture));
        Assert.Null(assets.LoadAssetSync<Sprite>("no/such/place"));
        Assert.False(assets.AssetInLoading("no/such/place"));
    }

    [Fact]
    public void ARecordIsPostedToTheAddressInTheTable()
    {
        // Port 0 lets the system choose a free port, which the table then gets from LocalEndpoint.
        using var server = new TcpListener(IPAddress.Loopback, 0);
        server.Start();
        StartPastLogo();
        ChangeTable("GeneralConfig", ConfigKey.ELK_LOG_URL, ("content", $"http://{server.LocalEndpoint}/records"));
        // Posting waits for an answer that this thread has yet to send, so it cannot run here.
        var posting = new Thread(ELKLogMgr.m_Instance.ThreadMain!);
        posting.Start("{}\n");
        using var client = server.AcceptTcpClient();
        var reader = new StreamReader(client.GetStream());
        Assert.StartsWith("POST /records", reader.ReadLine());
        // Skips the headers up to the body, whose line break lets ReadLine return it without
        // waiting for the connection to close.
        while (reader.ReadLine() is not (null or "{}")) { }
        client.GetStream().Write("HTTP/1.1 200 OK\r\nContent-Length: 0\r\n\r\n"u8);
        posting.Join();
    }
}
