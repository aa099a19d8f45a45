/*
 * Shows the first island at once and adds a step per island that removes the stage before it
 * builds the next one. Show places the map's picture, its slots and sample wonders where the
 * BoardPlan has them.
 */
using System.Numerics;

namespace ZarnGame.Ui;

/// <summary>Every island of the game with its slots and wonders, under the battle's camera; a step for each.</summary>
public sealed class BoardScene : Scene
{
    private static readonly string[] Wonders = ["TacticCenter", "MissileBase", "FinancialCenter", "ResearchCenter"];
    private static readonly string[] Sides = ["Player", "Rival", "RivalBlue", "RivalYellow"];

    private const int Ground = -2;
    private const int Slots = -1;

    private BoardStage? stage;

    protected override void Build()
    {
        var islands = GameSprites.Catalog.NamesIn("Sprite/Map/").Where(static name => name.StartsWith("Island_", StringComparison.Ordinal)).ToList();
        stage = Show(islands[0]);
        foreach (var island in islands)
        {
            Step(island, () =>
            {
                stage?.Remove();
                stage = Show(island);
            });
        }
    }

    private static BoardStage Show(string island)
    {
        // Island_X and Island_X_Fierce both use the plan of map X.
        var plan = BoardPlan.OfMap(island.Replace("Island_", "").Replace("_Fierce", ""));
        // Half the visible height follows the longer side: 8 cells give 48, so 96 units fill 1080
        // lines at 11.25 each, as in BoardSpace.
        BoardStage stage = new(plan.Middle, 6 * Math.Max(plan.Width, plan.Depth));
        stage.Put("Sprite/Map/" + island, plan.Middle, Ground);
        foreach (var (x, z) in plan.Slots) stage.Put("Texture/Tile/" + plan.TextureAt(x, z), new Vector3(x, 0, z) * BoardSpace.CellSize, Slots);
        var next = 0;
        foreach (var (x, z) in plan.Wonders)
        {
            // Side and kind advance together while the level runs from 1 to 3: the fourth is
            // RivalYellow/ResearchCenter_1, the fifth Player/TacticCenter_2.
            var wonder = $"{Sides[next % 4]}/{Wonders[next % 4]}_{next % 3 + 1}";
            stage.Put("Sprite/Stage/" + wonder, new Vector3(x, 0, z) * BoardSpace.CellSize);
            next++;
        }
        return stage;
    }
}
