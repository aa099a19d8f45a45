/*
 * Merges the buffs' answers in several ways. The damage passes let the buffs change one DamageData
 * in turn; a permission needs the consent of all; freezing and card changes take the first yes.
 * Resisting and reflecting need one yes but still ask the rest, and hand the buffs' actions to the
 * caller without executing them.
 */
namespace ZarnGame;

// What the engine asks about the holder, answered by all buffs together.
public partial class BuffCarrier
{
    public void ApplyBuffAttackComputation(DamageData damage)
    {
        foreach (var buff in Buffs) buff.BuffAttack(damage, ownerPlayer);
    }

    public void ApplyDefenseAttackComputation(DamageData damage)
    {
        foreach (var buff in Buffs) buff.BuffDefense(damage, ownerPlayer);
    }

    /// <summary>
    /// A pass of its own, so that its effects build on what all buffs did in the first one,
    /// provided the caller keeps that order.
    /// </summary>
    public void ApplySecondDefense(DamageData damage)
    {
        foreach (var buff in Buffs) buff.SecondBuffDefense(damage, ownerPlayer);
    }

    public void ApplyThirdDefence(DamageData damage)
    {
        foreach (var buff in Buffs) buff.ThirdBuffDefence(damage, ownerPlayer);
    }

    public void checkAndModifyNPCByBuff(NPCBase npc)
    {
        foreach (var buff in Buffs) buff.CheckAndModifyNPCByBuff(npc);
    }

    // Asks every buff, even after one has refused.
    private bool AllAllow(Func<AbilityBuffBase, bool> allows)
    {
        var isAllowed = true;
        // The &= operator evaluates its right side even when isAllowed is already false; && would
        // skip the later buffs. Without buffs the answer stays true.
        foreach (var buff in Buffs) isAllowed &= allows(buff);
        return isAllowed;
    }

    public bool CheckAbleToControlChar() => AllAllow(static buff => buff.AbleToControlChar());

    public bool CheckAbleToPlayCardFromDeck() => AllAllow(static buff => buff.CheckAbleToPlayCardFromDeck());

    public bool CheckAbleToTriggerGrid() => AllAllow(static buff => buff.AbleToTriggerGrid());

    public bool CheckAbleToTriggerNPC() => AllAllow(static buff => buff.AbleToTriggerNPC());

    public bool IsWideAwake
    {
        get
        {
            // A WideAwakeBuff with hasRemoved set no longer counts, even while it is still
            // carried.
            foreach (var buff in Buffs)
                if (buff is WideAwakeBuff { hasRemoved: false }) return true;
            return false;
        }
    }

    public bool IsFreezeMoving()
    {
        foreach (var buff in Buffs)
            if (buff.IsFreezeMoving()) return true;
        return false;
    }

    public bool CheckToChangeCard(int cardId, out int outputId)
    {
        // The first buff that changes the card decides, and its result isn't put to the others, so
        // changes don't chain.
        foreach (var buff in Buffs)
            if (buff.CheckToChangeCard(cardId, out outputId)) return true;
        // Without a change the caller gets its own id back, so outputId is usable whatever the
        // result.
        outputId = cardId;
        return false;
    }

    public bool CheckCardHasOriginVersion(int cardId, out int outputId)
    {
        foreach (var buff in Buffs)
            if (buff.CheckCardHasOriginVersion(cardId, out outputId)) return true;
        outputId = cardId;
        return false;
    }

    public int GetTotalDiceCount()
    {
        var basic = GameDefinitions.Instance.BATTLE_DICE_BASIC_COUNT;
        var additional = 0;
        foreach (var buff in Buffs) additional += buff.GetAdditionalDice();
        // Penalties can only eat up bonuses: with a basic count of 1, +2 and -1 give 2 dice, while
        // -1 alone still gives 1.
        return Math.Max(basic, basic + additional);
    }

    public bool CheckAbleToResistDamage(
        int currentPlayerIndex, DamageData damage, BattleModel model, out List<DisplayActionBase>? actions)
    {
        actions = null;
        var isResisted = false;
        foreach (var buff in Buffs)
        {
            // The |= operator still calls the later buffs after one has resisted, so their actions
            // aren't lost.
            isResisted |= buff.CheckAbleToResistDamage(currentPlayerIndex, ownerPlayer.playerIndex, damage, model, out var own);
            actions = DisplayActionBase.Join(actions, own);
        }
        // The actions may be filled even when this is false, since they are joined whatever each
        // buff answered.
        return isResisted;
    }

    public bool CheckAbleToReflectDamage(
        int currentPlayerIndex, DamageData damage, BattleModel model, out List<DisplayActionBase>? actions)
    {
        actions = null;
        var isReflected = false;
        foreach (var buff in Buffs)
        {
            // The attacked side is this carrier's holder, so their index is passed next to
            // currentPlayerIndex.
            isReflected |= buff.CheckAbleToReflectDamage(currentPlayerIndex, ownerPlayer.playerIndex, damage, model, out var own);
            actions = DisplayActionBase.Join(actions, own);
        }
        return isReflected;
    }
}
