/*
 * Turns a player's use of a card or skill into display actions. CheckAction finds the caster and
 * the card in the data model and keeps them in fields, which DetermineRandomValue and
 * ExecuteAction then rely on. ExecuteAction has UseCard or UseSkillCard build the list of actions,
 * then enqueues a cut-in followed by that list. getRecord and AbsorbRecord write the input to a
 * replay row and rebuild it from there.
 */
using System.Globalization;
using ProtoBuf;

namespace ZarnGame;

[ProtoContract]
public class UseCardPIAction : PlayerInputActionBase
{
    private const int LeastValues = 3;
    private const int ValuesForUnknownCard = 5;

    [ProtoMember(30, IsRequired = true)] public UsingCardInput useCardInput;
    public PlayerBase? caster;
    public AbstractZarnCardBase? targetCard;

    public UseCardPIAction() => useCardInput = new();

    public UseCardPIAction(int playerIndex, UsingCardInput useCardInput) : base(playerIndex) => this.useCardInput = useCardInput;

    public override bool requirePlayerIndex => true;

    /// <summary>
    /// True for a cast by a blessing or slot, which UseCard lets through without PlayCardDA, and
    /// for a caster other than the acting player.
    /// </summary>
    public override bool ClaimsRights =>
        useCardInput.isCastByBless || useCardInput.isFromSlot || useCardInput.casterIndex != playerIndex;

    /// <summary>
    /// CheckAction is called for the card it finds, and its verdict is ignored here. A card that
    /// asks for 2 values gets 3, one that asks for 7 gets 7, and an unresolved card gets 5.
    /// </summary>
    public override void DetermineRandomValue(BattleController controller)
    {
        CheckAction(controller);
        var count = targetCard == null ? ValuesForUnknownCard : Math.Max(LeastValues, targetCard.getRandomRequireCount());
        useCardInput.randomValues = RandomGenerator.NextValues(count);
    }

    public override GameOPResultCode CheckAction(BattleController controller)
    {
        // Both are cleared first, so a refused check can't leave the card of an earlier one
        // behind. A refusal after the lookup still leaves targetCard set.
        caster = null;
        targetCard = null;
        if (controller.dataModel.currentPlayerIndex != playerIndex) return GameOPResultCode.Battle_NotThisPlayersTurn;
        caster = controller.dataModel.getCurrentPlayer();
        if (caster == null) return GameOPResultCode.Battle_PlayerNotExist;
        if (!caster.GetAbleToControlChar()) return GameOPResultCode.BattlePIA_CannotControlCharacter;

        var result = caster.FindOwnCard(useCardInput.controlIndex, !useCardInput.isFromDeck, out targetCard);
        if (!result.IsGeneralSuccsess()) return result;
        if (useCardInput.isFromDeck && !caster.GetAbleToPlayCardFromDeck()) return GameOPResultCode.BattlePIA_CannotPlayMoreCard;
        result = targetCard!.checkUsing(controller, useCardInput);
        // Only the authority judges the choice: older replays hold faces of a die that no card offers.
        if (result.IsGeneralSuccsess() && controller.battleSetting.shouldDetermineRandomValue)
            result = targetCard.CheckChoice(controller.dataModel, useCardInput);
        return result.IsGeneralSuccsess() ? GameOPResultCode.Success : result;
    }

    public override GameOPResultCode ExecuteAction(BattleController controller)
    {
        var result = base.ExecuteAction(controller);
        if (!result.IsGeneralSuccsess()) return result;
        // An action with a stored result has not been checked on this side, so the card is not resolved yet.
        if (targetCard == null) CheckAction(controller);
        var (player, card) = (caster!, targetCard!);
        // Counted on the data model's player before the actions are built, so effects that read
        // these counters while being built already include this use.
        player.turnTimeData.AddValue(EType_PlayerBase_TurnTimeData.PlayCard_Prev, 1);
        player.turnTimeData.AddValue(EType_PlayerBase_TurnTimeData.PlayCard_Total, 1);

        var row = card.cardBaseExcel!;
        var banner = row.cardFuncType == ECardFuncType.Secret ? ECutInType.SecretCard : ECutInType.Card;
        var cardId = row.id.ToString(CultureInfo.InvariantCulture);
        // The whole list is built before any of it is applied, so the card still lies in its pile
        // and is unpaid while its effects are worked out. An active skill with isFromDeck set goes
        // through UseCard like other cards.
        var actions = row.cardType == ECardType.ActiveSkill && !useCardInput.isFromDeck
            ? UseSkillCard(controller, player, (CharacterActiveSkillCardBase)card)
            : UseCard(controller, player, card);
        // Enqueued ahead of the list so that the banner shows before the effects.
        controller.EnqueueDisplayAction(new CutInDA(banner, cardId, player.playerIndex, player.playerIndex, card.cardLevelExcel?.cardLevel ?? 1, 0));
        // True means that an action interrupted or the battle is ending, and then the closing
        // refresh is not enqueued here.
        if (!controller.EnqueueDisplayActionList(actions)) controller.EnqueueDisplayAction(new ClientRefreshHandCardAttackRangeDA(player.playerIndex));
        return result;
    }

    private List<DisplayActionBase> UseCard(BattleController controller, PlayerBase player, AbstractZarnCardBase card)
    {
        var model = controller.dataModel;
        var actions = new List<DisplayActionBase>();
        if (!useCardInput.isCastByBless && !useCardInput.isFromSlot) actions.Add(new PlayCardDA(useCardInput, card));
        // Placed after PlayCardDA, so the played card has left its pile before the draw, and the
        // draw comes before the card's effects.
        if (GameDefinitions.Instance.DRAW_ONE_CARD_AFTER_PLAY_ONE && card.isFromDeck) actions.Add(new BuyCardDA(player.playerIndex, hasCost: true));
        actions.AddRange(card.useThisCard(controller, useCardInput));
        // The other players' buffs answer before the caster's own. Join appends to the list in
        // place because it is never null here, so its return value can be dropped.
        foreach (var other in model.players)
            if (other != player) DisplayActionBase.Join(actions, other.buffCarrier.OnAnyPlayerUsingCard(useCardInput, model));
        DisplayActionBase.Join(actions, player.buffCarrier.OnAnyPlayerUsingCard(useCardInput, model));
        return actions;
    }

    /// <summary>A skill gained as a card is ready at once and asks no cooldown.</summary>
    private List<DisplayActionBase> UseSkillCard(BattleController controller, PlayerBase player, CharacterActiveSkillCardBase skill)
    {
        // Work on a clone: the other model shares the original card.
        var ready = skill.Clone();
        ready.IsSkillUsable = true;
        // PlayCardDA carries the original card, while the clone only produces the effects. Buff
        // answers come before the effects here, whereas UseCard puts them behind.
        return
        [
            new PlayCardDA(useCardInput, skill),
            .. player.buffCarrier.OnUseCard(useCardInput, controller.dataModel, useCardInput.isFromDeck) ?? [],
            .. ready.useThisCard(controller, useCardInput),
        ];
    }

    public override BattleRecordPIADBEntity getRecord()
    {
        var row = base.getRecord();
        row.intParam1 = playerIndex;
        // An unresolved card is recorded as 0; AbsorbRecord doesn't read this value back.
        row.intParam2 = targetCard?.cardBaseExcel?.id ?? 0;
        row.otherParam1 = useCardInput.ToRecordString();
        return row;
    }

    public override void AbsorbRecord(BattleRecordPIADBEntity row)
    {
        base.AbsorbRecord(row);
        playerIndex = row.intParam1;
        // A fresh input keeps old values from surviving when parsing stops at a malformed part.
        // The caster and card are not restored here; CheckAction looks them up from the parsed
        // input.
        useCardInput = new UsingCardInput();
        useCardInput.AbsorbReocrdString(row.otherParam1);
    }

    public override string GetPIALog() => base.GetPIALog() + $"{useCardInput}";
}
