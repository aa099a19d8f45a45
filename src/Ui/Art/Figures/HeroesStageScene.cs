/*
 * Builds two rows of the same heroes, front views below and back views above, in front of a
 * slanted camera. Build sets up the camera first, because AddFigure takes each figure's place and
 * turn from it. Each step then plays one clip on all figures at once.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Ui;

/// <summary>Heroes as they move on the board, under the battle's camera; the steps are their movements.</summary>
public sealed class HeroesStageScene : Scene
{
    private static readonly string[] Shown = ["Dicewright", "SamuraiDorin", "Fennick", "LadyVostra", "OldFarrow", "Pimsy", "Sorrel", "Gravos"];

    protected override void Build()
    {
        var camera = new SceneObject("Camera") { Tag = Camera.MainTag };
        camera.Transform.LocalEulerAngles = new(36, 315, 0);
        // Steps back 200 from the point (35, 0, 35), so that this point is in the middle of the
        // view.
        camera.Transform.Position = new Vector3(35, 0, 35) - camera.Transform.Forward * 200;
        var view = camera.AddComponent<Camera>();
        view.OrthographicSize = 48;
        view.Background = new(0xFF8C8BF2);

        List<SkeletonRenderer> figures = [];
        for (var i = 0; i < 2 * Shown.Length; i++) figures.Add(AddFigure(camera.Transform, i % Shown.Length, i / Shown.Length));
        foreach (var clip in FigureClips.All)
        {
            Step(clip.Name, () =>
            {
                foreach (var figure in figures) figure.Play(clip.Name, clip.Loop);
            });
        }
    }

    private static SkeletonRenderer AddFigure(Transform camera, int place, int row)
    {
        var thing = new SceneObject(Shown[place]);
        thing.Transform.Rotation = camera.Rotation;
        // Spreads the figures along the camera's own axes: the places 0 to 7 give -70 to 70,
        // centred for eight names, and the rows give -25 and 5.
        thing.Transform.Position = new Vector3(35, 0, 35) + camera.Right * (place * 20 - 70) + camera.Up * (row * 30 - 25);
        return (SkeletonRenderer)thing.AddComponent(new SkeletonRenderer
        {
            Skeleton = FigureSkeletons.Get(Shown[place]),
            Skin = row == 0 ? "" : FigureSkeletons.Back,
            StartsWith = "idle",
        });
    }
}
