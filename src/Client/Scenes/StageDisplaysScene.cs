using System.Numerics;
using Engine;

namespace ZarnGame;

/// <summary>What a battle shows beside board and tokens, on a small piece of a board.</summary>
public sealed class StageDisplaysScene : Scene
{
    private static readonly Vector2[] Cells = [new(0, 0), new(1, 0), new(2, 0), new(3, 0), new(0, 1), new(0, 2), new(0, 3)];

    private static DisplayerHandler Displays => DisplayerHandler.Instance;

    protected override void Build()
    {
        BoardStage stage = new(new(12, 0, 12), 30);
        foreach (var cell in Cells) stage.Put("Texture/Tile/MissionSpace", BattleDisplayUtilities.getPositionByGridSlot(cell.X, cell.Y), -1);
        UICamera.Show(Canvas);
        InterfaceScene.MakeManager(Canvas);

        Step("values", () =>
        {
            Show(0, 320, EWordType.HP_Minus);
            Show(1, 180, EWordType.HP_Add);
            Show(2, 15, EWordType.Mana_Add);
            Show(3, -8, EWordType.Mana_Minus);
            Show(4, 20, EWordType.Attack);
            Show(5, 5, EWordType.DiceControl);
            Show(6, 240, EWordType.RewardMoney);
        });
        Step("life flies", () => Fly(4000, EWordType.HP_Add));
        Step("mana flies", () => Fly(30, EWordType.Mana_Add));
        Step("black back", Displays.ShowBlackBack);
        Step("light again", Displays.HideShowBlackBack);
    }

    private void Show(int cell, int value, EWordType kind) => Displays.CreateShowValueWorldToUI(0, value, PlaceOf(cell), kind);

    private void Fly(int value, EWordType kind) =>
        Displays.CreateConvergenceEffectBattleWorldToUI(value, PlaceOf(0), Canvas.Transform.TransformPoint(new(-800, 450, 0)), kind);

    private static Vector3 PlaceOf(int cell) => BattleDisplayUtilities.getPositionByGridSlot(Cells[cell].X, Cells[cell].Y) + new Vector3(0, 8, 0);
}
