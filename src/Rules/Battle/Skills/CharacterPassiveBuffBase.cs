namespace ZarnGame;

/// <summary>Base of the passives that characters unlock at a high level. Every passive is created from its card level row alone.</summary>
public abstract class CharacterPassiveBuffBase : AbilityBuffBase
{
    /// <summary>Its parameters are the passive's numbers.</summary>
    public readonly CardLevelExcelEntity passiveCardLevel;
    public readonly string buffName;
    private int used_Handcard_count;
    private int used_SlotDeckCard_count;

    protected CharacterPassiveBuffBase(CardLevelExcelEntity levelRow)
    {
        passiveCardLevel = levelRow;
        buffName = BaseCardExcelManager.Instance.GetDataByID(levelRow.cardID)?.cardName ?? "";
        buffType = EBuffType.CharacterPassiveBuff;
        utilityType = EBuffUtilityType.Positive;
    }

    /// <summary>Passives compute here what depends on their holder.</summary>
    public virtual void PassCharacterData(PlayerBase player) { }

    /// <summary>Names the passive in the history as the cause of what follows.</summary>
    protected TriggerBuffDA GoesOff(PlayerBase holder) => new(holder.playerIndex, this, passiveCardLevel.cardID, isPositive: true);

    /// <summary>Hand cards used this turn.</summary>
    public virtual int GetUsedCardCount() => used_Handcard_count;

    public virtual int GetSlotDeckCardCount() => used_SlotDeckCard_count;

    public override List<DisplayActionBase>? OnUseCard(PlayerBase player, UsingCardInput input, BattleModel model, bool isFromDeck)
    {
        if (!input.isCastByBless)
        {
            if (isFromDeck) used_Handcard_count++;
            else used_SlotDeckCard_count++;
        }
        return base.OnUseCard(player, input, model, isFromDeck);
    }

    public override List<DisplayActionBase>? OnTurnStart(BattleModel model)
    {
        used_Handcard_count = used_SlotDeckCard_count = 0;
        return base.OnTurnStart(model);
    }

    public override List<DisplayActionBase>? OnTurnEnd(BattleModel battleModel)
    {
        used_Handcard_count = used_SlotDeckCard_count = 0;
        return base.OnTurnEnd(battleModel);
    }

    /// <summary>The card being used, which is still in its pile; <c>null</c> if a blessing or a slot casts it.</summary>
    protected static AbstractZarnCardBase? PlayedCard(PlayerBase player, UsingCardInput input, bool isFromDeck)
    {
        if (input.isCastByBless || input.isFromSlot) return null;
        return isFromDeck ? player.cardControl.hands.GetValueOrDefault(input.controlIndex) : player.GetSlotDeckFirstCard();
    }

    /// <summary>A card for the holder's slot deck.</summary>
    protected GainOneCardDA GiveCard(int cardId, int level) => new(
        buffCarrier.ownerPlayer.playerIndex, cardId, level, ECardGetType.Skill, targetIndex: -1, canGetMoreCards: true, closeAnimation: false);

    protected ModifyManaDA GiveMana(int mana) =>
        new(buffCarrier.ownerPlayer.playerIndex, mana, EModifyManaSourceType.CharSkill, useSound: false, shouldLog: false, showUI: true);

    public override ML_StateBuff GetMLState()
    {
        var state = base.GetMLState();
        state.buffId = passiveCardLevel.cardID;
        return state;
    }
}
