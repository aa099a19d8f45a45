/*
 * Turns button clicks and typed numbers into display actions for the running battle. The OnClick
 * handlers ask Seat for the input executor of the BattleInputPanel1 in the world and get their
 * numbers through Read; without a seat, or with a needed number that can't be read, they do
 * nothing. The actions go through Send, which wraps them in one TestPIAction for the seat's
 * handler.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>
/// Testers change the running battle with it. It shows in local battles when GOLD_FINGER_IS_ON is set in the parameter
/// table.
/// </summary>
public partial class GoldFinger : UIBarBase
{
    [Part] public InputField cardIdField = null!;
    [Part] public Text cardPreview = null!;
    [Part] public InputField diceField = null!;
    [Part] public InputField moneyField = null!;
    [Part] public InputField manaField = null!;
    [Part] public InputField teleportX = null!;
    [Part] public InputField teleportY = null!;

    /// <summary>
    /// A field that holds no whole number empties the preview, while a number that no card has
    /// shows NoCard.
    /// </summary>
    public void ViewCard() => cardPreview.Content = TypedCard?.cardName ?? (Read(cardIdField) is null ? "" : "NoCard");

    public void OnClickGetCardButton()
    {
        if (TypedCard is not { } card || Seat is not { } seat) return;
        var player = seat.ownPlayer;
        // The card comes at the level of the player's character card, not at one that is typed.
        Send(seat, new GainOneCardDA(
            player.playerIndex, card.ID, player.characterCard.cardLevel, ECardGetType.Block, targetIndex: -1, canGetMoreCards: true, closeAnimation: false));
    }

    public void OnClickActivateActiveSkill()
    {
        if (Seat is { } seat) Send(seat, new SkillCooldownDA(seat.ownPlayer.playerIndex, seat.ownPlayer.activeSkillCard.CD));
    }

    /// <summary>The next throw shows this.</summary>
    public void OnClickSetDice()
    {
        // Whatever lies outside 0 to 6 becomes 6: both 9 and -1 give 6, while 0 is passed on as it
        // is.
        if (Seat is { } seat && Read(diceField) is { } dice) Send(seat, new ApplyDiceBuffDA(seat.ownPlayer.playerIndex, [new(dice is < 0 or > 6 ? 6 : dice)]));
    }

    public void OnClickTeleport()
    {
        if (Seat is not { } seat || Read(teleportX) is not { } x || Read(teleportY) is not { } y) return;
        var (player, map) = (seat.ownPlayer, seat.controller.dataModel.mapData);
        // Coordinates without a slot end it here, before a facing is worked out from the slot and
        // the player's present clock direction.
        if (map.getSlot(x, y) is not { } slot) return;
        var facing = map.GetTargetDirection_WithClockwise(slot, player.currentClockDirection);
        Send(seat, new TeleportToPosDA(
            player.playerIndex, x, y, facing, isSkill: true, shouldShowDest: true, specialEffName: "", showSecondEffect: true, changeCharSortingLayer: true));
    }

    /// <summary>Below 0 it hurts.</summary>
    public void OnClickGetMoney()
    {
        if (Seat is not { } seat || Read(moneyField) is not { } life) return;
        // The sign picks the type and the rest is the amount: 500 heals by 500, -500 is normal
        // damage of 500, and 0 is a heal of 0. The player counts as their own caster.
        Send(seat, Damage(seat, life >= 0 ? EDamageType.Heal : EDamageType.NormalDamage, EDamageSourceType.Other, Math.Abs(life), seat.ownPlayer.playerIndex));
    }

    public void OnClickGetMana()
    {
        if (Seat is not { } seat || Read(manaField) is not { } mana) return;
        // Unlike the money field, the number is passed on with its sign.
        Send(seat, new ModifyManaDA(seat.ownPlayer.playerIndex, mana, EModifyManaSourceType.God, useSound: false, shouldLog: false, showUI: true));
    }

    public void OnClickGotHitFromEnemy()
    {
        if (Seat is not { } seat) return;
        // The first player who isn't an ally counts as the one who hits; if there is none, index 0
        // is used as the caster.
        var enemy = seat.controller.dataModel.players.Find(player => !player.IsAllyOf(seat.ownPlayer));
        Send(seat, isEnemysTurn: true, Damage(seat, EDamageType.NormalDamage, EDamageSourceType.TakeMoney, 1000, enemy?.playerIndex ?? 0));
    }

    public void OnClick_PlayerGetAllBuff()
    {
        if (Seat is { } seat) AddAllBuff(seat, seat.ownPlayer, isEnemysTurn: false);
    }

    public void OnClick_AIGetAllBuff()
    {
        // Takes the last player in the list who isn't the seat's own. Allies aren't left out, so
        // with more than two players it may be one of them.
        if (Seat is { } seat && seat.controller.dataModel.players.FindLast(player => player != seat.ownPlayer) is { } other)
            AddAllBuff(seat, other, isEnemysTurn: true);
    }

    /// <summary>
    /// Looked up anew at each use, so no executor of an earlier panel is held on to.
    /// </summary>
    private BattleInputExecutorBase? Seat => Object.World.FindComponent<BattleInputPanel1>() is { } panel ? panel.inputExecutor : null;

    private BaseCardExcelEntity? TypedCard => Read(cardIdField) is { } id ? BaseCardExcelManager.Instance.GetDataByID(id) : null;

    private static int? Read(InputField field) => int.TryParse(field.Value, out var number) ? number : null;

    /// <summary>
    /// The seat's own player is the one who receives it, whoever the caster is. It is marked as
    /// neither to be amplified nor defended against, so that the number stays as given.
    /// </summary>
    private static ReceiveDamageDA Damage(BattleInputExecutorBase seat, EDamageType type, EDamageSourceType source, int value, int caster) =>
        new(seat.ownPlayer.playerIndex,
            new(source) { damageType = type, originValue = value, canBeAmplifie = false, canBeDefense = false, casterIndex = caster });

    /// <summary>
    /// AddBuff returns the display actions that belong to the new AwakeBuff. They are all collected
    /// before they are sent, as one batch.
    /// </summary>
    private static void AddAllBuff(BattleInputExecutorBase seat, PlayerBase target, bool isEnemysTurn) =>
        Send(seat, isEnemysTurn, [.. target.buffCarrier.AddBuff(new AwakeBuff(), seat.controller.dataModel)]);

    private static void Send(BattleInputExecutorBase seat, DisplayActionBase action) => Send(seat, isEnemysTurn: false, action);

    /// <summary>Does nothing in a battle that runs on a server.</summary>
    private static void Send(BattleInputExecutorBase seat, bool isEnemysTurn, params DisplayActionBase[] actions) =>
        (seat.handler as LocalPlayerInputHandler)?.HandleAction(new TestPIAction(seat.ownPlayer.playerIndex, [.. actions], isEnemysTurn));
}
