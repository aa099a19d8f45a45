/*
 * Shows battle dice on a meadow: Build registers steps for one, two and three dice and one for
 * each skin, and they all go through Throw, which removes the dice of the previous step before it
 * makes new ones. The steps share the look, so a skin picked once also dresses later throws of the
 * first three steps.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>Dice as battles throw them, over an empty board.</summary>
public sealed class DiceScene : Scene
{
    private const float Seconds = 1;

    private readonly List<DiceInGame> dice = [];
    private CustomDiceExcelEntity look = null!;

    protected override void Build()
    {
        var stage = new BoardStage(default, 48);
        stage.PutDrawing(canvas =>
        {
            new IslandGround(default, 80, 80, 16).Draw(canvas, IslandTheme.Meadow);
            canvas.DrawPlaza(default, 18);
        }, default, new(1600, 1240), -4);
        // Dice bring a camera of their own.
        Camera.Main!.Layers = ~GameobjectLayer.GetSingleLayerIndex(LayerIndex.BattleDice);
        // Needed before the first step runs, as Throw takes the prefab's name from it.
        look = CustomDiceExcelManager.Instance.GetDefautltDiceList[0];
        Step("one", () => Throw(6));
        Step("two", () => Throw(3, 5));
        Step("three", () => Throw(1, 2, 4));
        foreach (var skin in CustomDiceExcelManager.Instance.GetList())
        {
            Step(skin.DiceID, () =>
            {
                look = skin;
                Throw(1, 5);
            });
        }
    }

    private void Throw(params ReadOnlySpan<int> values)
    {
        foreach (var old in dice) EngineObject.Destroy(old.Object);
        dice.Clear();
        for (var i = 0; i < values.Length; i++)
        {
            var die = SceneObject.Instantiate(StaticDataGetter.LoadDicePrefab(look.PrefabName)).GetComponent<DiceInGame>()!;
            die.Init(values[i], Seconds, look);
            // The first die keeps its place and its camera; with three values, i = 1 moves by
            // rangeMax and i = 2 by rangeMin.
            if (i > 0)
            {
                die.MoveDice(i, values.Length);
                die.CloseCamera();
            }
            dice.Add(die);
        }
    }
}
