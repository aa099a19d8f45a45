/*
 * Carries a player's request to use their active skill from check to execution and into the battle
 * record. CheckAction resolves caster and targetCard, on which DetermineRandomValue and
 * ExecuteAction depend. The actions come from the skill and are queued on the controller, while
 * getRecord and AbsorbRecord turn the input into a row and back.
 */
using System.Globalization;
using ProtoBuf;

namespace ZarnGame;

[ProtoContract]
public class UseActiveSkillPIAction : PlayerInputActionBase
{
    private const int ValuesForUnknownSkill = 5;

    [ProtoMember(30, IsRequired = true)] public UsingCardInput useCardInput;
    public PlayerBase? caster;
    public CharacterActiveSkillCardBase? targetCard;
    public int diceCount;

    public UseActiveSkillPIAction() => useCardInput = new();

    public UseActiveSkillPIAction(int playerIndex, UsingCardInput useCardInput) : base(playerIndex) => this.useCardInput = useCardInput;

    public override bool requirePlayerIndex => true;

    /// <summary>
    /// True if the input names another caster than the acting player, or says that the use comes
    /// from a bless or a slot.
    /// </summary>
    public override bool ClaimsRights =>
        useCardInput.isCastByBless || useCardInput.isFromSlot || useCardInput.casterIndex != playerIndex;

    public override void DetermineRandomValue(BattleController controller)
    {
        // Called for the targetCard it sets; its result is ignored here, because a failed check
        // may still have found the skill.
        CheckAction(controller);
        // An unresolved skill gets five values, and one that asks for 0 leaves the input's values
        // as they are.
        var count = targetCard == null ? ValuesForUnknownSkill : targetCard.getRandomRequireCount();
        if (count > 0) useCardInput.randomValues = RandomGenerator.NextValues(count);
    }

    public override GameOPResultCode CheckAction(BattleController controller)
    {
        // Cleared first, so that a check that ends early does not leave the skill of a previous
        // check behind.
        targetCard = null;
        var result = controller.dataModel.CheckToAct(playerIndex, out caster);
        if (!result.IsGeneralSuccsess()) return result;
        // The input's control index must be a key among the caster's cards, although the skill
        // itself is taken from activeSkillCard.
        if (!caster!.cardControl.allCards.ContainsKey(useCardInput.controlIndex)) return GameOPResultCode.Battle_CardDoesNotExist;
        targetCard = caster.activeSkillCard;
        if (targetCard == null) return GameOPResultCode.Battle_ActiveSkillIsNull;
        result = targetCard.checkUsing(controller, useCardInput);
        return result.IsGeneralSuccsess() ? GameOPResultCode.Success : result;
    }

    public override GameOPResultCode ExecuteAction(BattleController controller)
    {
        var result = base.ExecuteAction(controller);
        if (!result.IsGeneralSuccsess()) return result;
        // An action with a stored result has not been checked on this side, so the card is not resolved yet.
        if (targetCard == null) CheckAction(controller);
        controller.EnqueueDisplayActionList(targetCard!.UseActiveSkill(controller, useCardInput));
        // The dice count of the boost is stored for replays.
        if (targetCard is Pipkin_Mafia_ChCard) diceCount = caster!.buffCarrier.GetTotalDiceCount();
        return result;
    }

    public override BattleRecordPIADBEntity getRecord()
    {
        var row = base.getRecord();
        row.intParam1 = playerIndex;
        row.otherParam1 = useCardInput.ToRecordString();
        // The invariant culture keeps the number's text the same on every machine.
        row.otherParam2 = diceCount.ToString(CultureInfo.InvariantCulture);
        return row;
    }

    /// <summary>
    /// Reads back what getRecord wrote to intParam1 and otherParam1; caster and targetCard stay
    /// unset until CheckAction runs.
    /// </summary>
    public override void AbsorbRecord(BattleRecordPIADBEntity row)
    {
        base.AbsorbRecord(row);
        playerIndex = row.intParam1;
        useCardInput = new UsingCardInput();
        useCardInput.AbsorbReocrdString(row.otherParam1);
    }

    public override string ToString() => GetPIALog() + $"[player = {playerIndex}, ActiveSkill = {targetCard}]";
}
