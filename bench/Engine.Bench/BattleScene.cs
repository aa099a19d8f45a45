/*
 * Builds a stage of sprites, meshes, skeletons, particles and canvas texts in the constructor,
 * then changes it once a frame. The caller makes the World first and calls Step or StepWithCamera
 * before each world step; HoldStill prepares a measurement at rest, after which neither should be
 * called. The moves made in both step methods derive from one frame counter, so each run repeats
 * them. The camera comes early in the constructor because the sky copies its rotation.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

/// <summary>
/// As much as a busy battle shows: a board of 60 tiles, 8 moving figures, a rolling die, 300 particles, 40 panels,
/// 120 texts of which some change, and a scrolling list.
/// </summary>
internal sealed class BattleScene
{
    private const int PartsOfFigure = 13;

    private readonly List<Transform> figures = [];
    /// <summary>
    /// The third text of each of the first four panels. Step rewrites one a frame, so each changes
    /// every fourth frame.
    /// </summary>
    private readonly List<Text> counters = [];
    private readonly Transform die;
    private readonly ParticleSystem sparks;
    private readonly RectTransform list;
    private int frame;

    public BattleScene()
    {
        FontLibrary.Current = FontListFile.Read(Path.Combine(RootFolder(), "content/fonts.xml"));
        AddCamera();
        var sky = Add<SpriteRenderer>("Sky", new Vector3(35, 0, 35));
        // 1080 pixels at 11.25 to the unit make the sky 96 units high, twice the camera's
        // OrthographicSize of 48.
        sky.Sprite = new Sprite(Art.Sky(1920, 1080)) { PixelsPerUnit = 1080 / 96f };
        sky.Transform.Rotation = Camera.Main!.Transform.Rotation;
        sky.Order = -1;

        var face = new Material(Look.Plain) { MainTexture = Art.Tile(256) };
        for (var i = 0; i < 60; i++)
        {
            // Eight tiles to a row, 10 units apart: tile 59 lies at (30, 0, 70). At 9.3 units wide
            // they leave gaps of 0.7.
            var tile = Add<MeshRenderer>("Tile", new Vector3(i % 8 * 10, 0, i / 8 * 10));
            tile.Mesh = Mesh.Ground(9.3f, 9.3f);
            tile.Material = face;
        }
        var skeleton = MakeSkeleton();
        for (var i = 0; i < 8; i++) figures.Add(AddFigure(skeleton, new Vector3(i * 9, 0, (i * 30) % 70)));

        var dice = Add<MeshRenderer>("Die", new Vector3(35, 10, 35));
        dice.Order = 400;
        dice.Mesh = Mesh.Box(new Vector3(10), 1.6f);
        // A material of its own, because the tiles share one and the outline set next is meant for
        // the die alone.
        dice.Material = new Material(Look.Plain) { MainTexture = Art.Tile(256) };
        dice.Material.SetFloat("_Outline", 0.6f);
        die = dice.Transform;
        sparks = AddSparks();

        var canvas = new SceneObject("Canvas", rect: true).AddComponent<Canvas>();
        AddPanels(canvas.Transform);
        list = AddList(canvas.Transform);
    }

    public void Step()
    {
        frame++;
        for (var i = 0; i < figures.Count; i++)
        {
            // Adds a small shift to the last position. The shifts cancel out over some 126 frames,
            // so a figure swings about 0.4 units to each side on both axes and doesn't drift away.
            // Adding i keeps the figures out of step in x.
            figures[i].LocalPosition += new Vector3(0.02f * MathF.Sin((frame * 0.05f) + i), 0, 0.02f * MathF.Cos(frame * 0.05f));
        }
        die.LocalEulerAngles = new Vector3(frame * 3, frame * 2, frame);
        counters[frame % counters.Count].Content = $"{frame}";
        // Two units a frame, with a jump back to 0 every 300 frames: frame 299 gives 598, frame
        // 300 gives 0.
        list.AnchoredPosition = new Vector2(0, frame * 2 % 600);
    }

    /// <summary>Nothing moves by itself any more.</summary>
    public void HoldStill()
    {
        sparks.Stop(clear: true);
        foreach (var figure in figures) figure.GetComponent<SkeletonRenderer>()!.Frozen = true;
    }

    /// <summary>All of the stage changes with every frame.</summary>
    public void StepWithCamera()
    {
        Step();
        var camera = Camera.Main!.Transform;
        // Step has already raised the frame counter. The shifts add up to a swing of about one
        // unit to each side, so the camera stays near its place.
        camera.LocalPosition += camera.Right * MathF.Sin(frame * 0.1f) * 0.1f;
    }

    private static void AddCamera()
    {
        var thing = new SceneObject("Camera") { Tag = Camera.MainTag };
        thing.Transform.LocalEulerAngles = new Vector3(36, 315, 0);
        // Reads Forward, so the angles must be set before. Going back 200 units from (35, 0, 35)
        // keeps the camera aimed at the middle of the board.
        thing.Transform.Position = new Vector3(35, 0, 35) - (thing.Transform.Forward * 200);
        thing.AddComponent<Camera>().OrthographicSize = 48;
    }

    /// <summary>Thirteen parts, each with its outline behind the whole, swinging about their pivots.</summary>
    private static Skeleton MakeSkeleton()
    {
        var skeleton = new Skeleton();
        var skin = new SkeletonSkin();
        var idle = new AnimationClip { Name = "idle", Loop = true };
        for (var i = 0; i < PartsOfFigure; i++)
        {
            var name = $"part{i}";
            var size = i == 0 ? 128 : 56;
            skeleton.Parts.Add(new SkeletonPart(name, (i % 3 * 2) - 2, 1 + (i * 0.9f)));
            // The outline ball is 8 pixels wider, so it shows 4 pixels all round the part. The key
            // must be the part's name, which the curve's name also starts with.
            skin.Pictures[name] = new PartPicture(new Sprite(Art.Ball(size)) { PixelsPerUnit = 18 }, new Sprite(Art.Ball(size + 8)) { PixelsPerUnit = 18 });
            // Starts and ends at 0, so the loop has no jump. Later parts swing further: part 3
            // gets 0:0 0.8:13 1.6:0.
            idle.Curves.Add(new ClipCurve($"{name}.rotation", Curve.Parse($"0:0 0.8:{10 + i} 1.6:0")));
        }
        skin.PackPictures();
        skeleton.Skins.Add(skin);
        skeleton.Clips.Add(idle);
        return skeleton;
    }

    private static Transform AddFigure(Skeleton skeleton, Vector3 place)
    {
        var figure = Add<SkeletonRenderer>("Figure", place);
        // The same angles as the camera's, so the flat figure faces it.
        figure.Transform.LocalEulerAngles = new Vector3(36, 315, 0);
        figure.Order = 300;
        figure.Skeleton = skeleton;
        figure.Play("idle");
        return figure.Transform;
    }

    private static ParticleSystem AddSparks()
    {
        // Inactive until all is set, so that the system doesn't start with half of its settings.
        var thing = new SceneObject("Sparks") { Active = false };
        thing.Transform.Position = new Vector3(35, 10, 35);
        var sparks = thing.AddComponent<ParticleSystem>();
        sparks.Order = 500;
        sparks.Loop = true;
        sparks.Rate = 300;
        sparks.Most = 300;
        sparks.StartSpeed = 25;
        sparks.Size = 2;
        sparks.ColorOverLife = Curve.Parse("0:1,1,1,1 1:1,0.5,0,0");
        thing.Active = true;
        return sparks;
    }

    private void AddPanels(Transform canvas)
    {
        var sprite = new Sprite(Art.Panel(128)) { Border = new SpriteBorder(48), PixelsPerUnit = 200 };
        var style = new TextStyle { Weight = 600, Size = 24, Outline = 0.11f };
        for (var i = 0; i < 40; i++)
        {
            // Around the edges, as a battle has them.
            var place = new Vector2(i % 2 == 0 ? -800 : 800, 480 - (i / 2 * 50));
            // Even panels go left and odd ones right, in 20 rows from 480 down to -470. Rows are
            // 50 apart and panels 46 high, which leaves gaps of 4.
            var panel = AddRect<Image>(canvas, place, new Vector2(280, 46));
            panel.Sprite = sprite;
            panel.Kind = ImageKind.Sliced;
            for (var k = 0; k < 3; k++)
            {
                var text = AddRect<Text>(panel.Transform, new Vector2((k - 1) * 90, 0), new Vector2(90, 46));
                text.Style = style;
                text.Alignment = Alignment.MiddleCenter;
                text.Content = k == 0 ? "Name" : $"{i * 40}";
                if (i < 4 && k == 2) counters.Add(text);
            }
        }
    }

    private static RectTransform AddList(Transform canvas)
    {
        var frame = AddRect<Image>(canvas, new Vector2(0, -400), new Vector2(700, 260));
        frame.Color = new SKColor(0xFFFDEFD3);
        frame.Object.AddComponent<RectMask>();
        // Carries the rows: Step moves this one rect, and the mask on the frame cuts off what
        // passes its edge.
        var content = new SceneObject("Content", frame.Transform, rect: true).Rect;
        for (var i = 0; i < 20; i++)
        {
            var row = AddRect<Text>(content, new Vector2(0, -i * 44), new Vector2(660, 40));
            row.Style = new TextStyle { Color = new SKColor(0xFF3A2563) };
            row.Content = $"Row {i} of a list that moves under its frame";
        }
        return content;
    }

    private static T Add<T>(string name, Vector3 place) where T : Component, new()
    {
        var thing = new SceneObject(name);
        thing.Transform.Position = place;
        return thing.AddComponent<T>();
    }

    private static T AddRect<T>(Transform parent, Vector2 place, Vector2 size) where T : Component, new()
    {
        var thing = new SceneObject(typeof(T).Name, parent, rect: true);
        thing.Rect.AnchoredPosition = place;
        thing.Rect.Size = size;
        return thing.AddComponent<T>();
    }

    /// <summary>
    /// Climbs from the program's folder to the nearest one that holds the solution file, so the
    /// fonts are found from any build folder below it. With no such folder above, GetDirectoryName
    /// comes to null and Path.Combine throws.
    /// </summary>
    internal static string RootFolder()
    {
        var folder = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(folder, "Tolvane.slnx"))) folder = Path.GetDirectoryName(folder)!;
        return folder;
    }
}
