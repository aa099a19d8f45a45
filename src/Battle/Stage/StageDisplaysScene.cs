/*
 * Sets up a row of named steps that try out the battle's displays on seven cells. Build lays the
 * tiles, shows the interface and places two tokens, which the steps then share and act on through
 * DisplayerHandler. Some steps build on earlier ones: "thawed" ends what "frozen" began, and
 * "light again" ends "dark".
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>What a battle shows beside board and tokens, on a small piece of a board.</summary>
public sealed class StageDisplaysScene : Scene
{
    /// <summary>
    /// An L of two arms that meet at (0, 0): indexes 0 to 3 run along X, 4 to 6 along Y.
    /// </summary>
    private static readonly Vector2[] Cells = [new(0, 0), new(1, 0), new(2, 0), new(3, 0), new(0, 1), new(0, 2), new(0, 3)];
    private static readonly Vector3 Overhead = new(0, 8, 0);

    private static DisplayerHandler Displays => DisplayerHandler.Instance;

    protected override void Build()
    {
        BoardStage stage = new(new(12, 0, 12), 30);
        foreach (var cell in Cells) stage.Put("Texture/Tile/MissionSpace", PlaceOf(cell), -1);
        UICamera.Show(Canvas);
        InterfaceScene.MakeManager(Canvas);
        // The own token stands on Cells[3], which is (3, 0), and the rival on Cells[5], which is
        // (0, 2). Steps below name the same indexes to hit a token's cell, so change them
        // together.
        var (own, rival) = (MakeToken(0, Cells[3]), MakeToken(1, Cells[5]));

        Step("own turn", () => Displays.SetCurrentPlayerDisplayer(own.headPos, isSelf: true));
        Step("tag", () => Displays.CreateYouTag(0, 2, own.headPos.Position + new Vector3(0, -7, 0), 2));
        Step("rides", () => rival.ShowBuff(0, new CarBuff(1, 100, 0), null));
        Step("frozen", () => Displays.SetSpecialEffect(rival, ESpecialEffect.Freeze, true));
        Step("secret", () => Displays.SetSecret(own));
        Step("spirit", () => Displays.ShowPossessGod("PossessGodAngel", own, 1));
        Step("boosted", () => Displays.playerEffectManager.CreatePlayerEffect(rival.playerEffectPos!, "CarBoosterIdle"));
        Step("thawed", () => Displays.SetSpecialEffect(rival, ESpecialEffect.Freeze, false));
        Step("values", () =>
        {
            Show(0, 320, EWordType.HP_Minus);
            Show(1, 180, EWordType.HP_Add);
            Show(2, 15, EWordType.Mana_Add);
            // ValueDisplayer prints a Mana_Minus amount as it is given, so the sign has to be in
            // the number; for HP_Minus it writes the minus itself, and 320 becomes "-320".
            Show(3, -8, EWordType.Mana_Minus);
            Show(4, 20, EWordType.Attack);
            // For DiceControl the amount picks a picture, not a text: 5 gives diceIcon[4], the
            // face of five.
            Show(5, 5, EWordType.DiceControl);
            Show(6, 240, EWordType.RewardMoney);
            // Two more at once on figures that have one already.
            Show(1, 6, EWordType.Mana_Add);
            // Called directly because Show takes no note. Cell 3 gets three numbers with the same
            // head position, which ValueDisplayer.MakeRoom stacks: the first has a drop of 0, this
            // one 70, and the next 70 + 112 = 182, as a note adds 42 to the row height of 70.
            Displays.CreateShowValueWorldToUI(0, 1180, PlaceOf(Cells[3]) + Overhead, EWordType.HP_Minus, note: "Pot Helmet -40%");
            Show(3, 12, EWordType.Mana_Add);
        });
        Step("life flies", () => Fly(4000, EWordType.HP_Add));
        Step("mana flies", () => Fly(30, EWordType.Mana_Add));
        Step("effects", () =>
        {
            Displays.SetEffect("BombBurst", Cells[3]);
            Displays.SetEffect("GodActive", Cells[5]);
        });
        // This overload takes a position in space, here the token's head, where the effects above
        // take a cell.
        Step("gloves", () => Displays.SetEffect("Boxing", own.headPos.Position));
        Step("bomb is passed on", () =>
        {
            if (Displays.SetEffect("TimeBombBullet", Cells[5]) is { } bomb) bomb.GetComponent<TimeBombBulletController>()!.SetNumSprite(3);
        });
        Step("bar on the token", () =>
        {
            var player = SamplePlayers.At(0);
            own.hpBar = SceneObject.Instantiate(StaticDataGetter.LoadPrefab(nameof(PossessUI_HeadHPBar))!, own.headPos).GetComponent<PossessUI_HeadHPBar>()!;
            // Initial has to come before SetHPValue: it measures the bar's full width, which is 0
            // until then and would leave the bar without any width.
            own.hpBar.Initial(player, isSelf: true);
            // Multiplied first, because 2 / 3 alone is 0 in whole numbers. The bar then shows
            // about two thirds of its width.
            player.currentLife = player.info.maxLife * 2 / 3;
            own.hpBar.SetHPValue(player);
            own.SetRotation(EDirection.Right);
        });
        Step("boss", () =>
        {
            // Unlike the bar on the token, this one is a child of the interface and is only handed
            // the rival's head.
            var bar = SceneObject.Instantiate(StaticDataGetter.LoadUISingleObject("HPBar_Boss")!, Displays.UI_Parent).GetComponent<UI_HPBar>()!;
            bar.SetEnable(true);
            bar.InitHPBar(SamplePlayers.At(1), rival.headPos, isSelf: false, totalPlayer: 2);
        });
        // A method group binds its instance here, while Build runs, whereas the lambdas above look
        // Displays up when they are run. DisplayerHandler.Instance must therefore exist by this
        // line.
        Step("dark", Displays.ShowBlackBack);
        Step("light again", Displays.HideShowBlackBack);
    }

    private static void Show(int cell, int value, EWordType kind) => Displays.CreateShowValueWorldToUI(0, value, PlaceOf(Cells[cell]) + Overhead, kind);

    /// <summary>
    /// The start is a place on the stage, but the target is given in the canvas's own units, so
    /// TransformPoint turns it into a world position first.
    /// </summary>
    private void Fly(int value, EWordType kind) =>
        Displays.CreateConvergenceEffectBattleWorldToUI(value, PlaceOf(Cells[0]) + Overhead, Canvas.Transform.TransformPoint(new(-800, 450, 0)), kind);

    private static BattleCharacter MakeToken(int index, Vector2 cell)
    {
        var player = SamplePlayers.At(index);
        var token = SceneObject.Instantiate(StaticDataGetter.LoadCharacterPrefab(player.info.playerDeck.CharacterCardId, "")!)
            .GetComponent<BattleCharacter>()!;
        token.SetPlayerData(player);
        token.TurnStart();
        // The cells hold whole numbers, so the casts lose nothing.
        token.SetToZarnGamePosition((int)cell.X, (int)cell.Y);
        token.SetRotation(EDirection.Right);
        return token;
    }

    private static Vector3 PlaceOf(Vector2 cell) => BattleDisplayUtilities.getPositionByGridSlot(cell.X, cell.Y);
}
