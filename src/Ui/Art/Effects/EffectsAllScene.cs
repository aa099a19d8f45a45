/*
 * Lays out one figure on a tile for each name, in a grid, and then adds steps that put the named
 * effects on them. The figures stay, while a step destroys the effects of the step before and
 * starts new ones from zero, which EffectsPause holds at that step's moment. Subclasses choose the
 * effects by overriding Names.
 */
using Engine;

namespace ZarnGame.Ui;

/// <summary>Every effect of the board at once; the steps show later and later moments.</summary>
public class EffectsAllScene : Scene
{
    private const int Columns = 10;
    private static readonly float[] Moments = [.05f, .2f, .35f, .5f, .7f, 5];

    /// <summary>
    /// The effects of the latest step, kept so that the next one can destroy them.
    /// </summary>
    private readonly List<SceneObject> shown = [];

    protected virtual IEnumerable<string> Names => EffectNames.Effects;

    protected override void Build()
    {
        BoardStage stage = new(default, 72);
        var names = Names.ToList();
        for (var i = 0; i < names.Count; i++)
        {
            var (x, y) = PlaceOf(i);
            stage.Put("Texture/Tile/MissionSpace", stage.PlaceAt(x, y + 6), -1);
            var figure = stage.Stand("Figure", stage.PlaceAt(x, y, -20)).AddComponent<SkeletonRenderer>();
            figure.Skeleton = FigureSkeletons.Get("Fennick");
        }
        Draw(canvas =>
        {
            for (var i = 0; i < names.Count; i++) canvas.DrawLineCentered(names[i], PlaceOf(i).X, PlaceOf(i).Y + 54, TextStyles.Hud with { Size = 20 }, 180);
        });
        foreach (var moment in Moments)
        {
            // The last moment, 5, is the one above 1, so its step is called "Play".
            Step(moment > 1 ? "Play" : $"{moment}", () =>
            {
                foreach (var old in shown) EngineObject.Destroy(old);
                shown.Clear();
                for (var i = 0; i < names.Count; i++)
                {
                    var effect = StaticDataGetter.Templates.Instantiate(names[i])!;
                    effect.Transform.Position = stage.PlaceAt(PlaceOf(i).X, PlaceOf(i).Y, -20);
                    effect.AddComponent(new EffectsPause { After = moment });
                    shown.Add(effect);
                }
            });
        }
    }

    /// <summary>
    /// Index 23 is column 3 of row 2: (110 + 3 * 189, 190 + 2 * 200) = (677, 590).
    /// </summary>
    private static (float X, float Y) PlaceOf(int index) => (110 + index % Columns * 189, 190 + index / Columns * 200);
}
