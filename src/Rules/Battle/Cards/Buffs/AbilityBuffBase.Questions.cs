namespace ZarnGame;

// What the engine asks a buff about its holder.
public abstract partial class AbilityBuffBase
{
    public virtual bool AbleToControlChar() => true;

    public virtual bool CheckAbleToPlayCardFromDeck() => true;

    public virtual bool AbleToTriggerGrid() => true;

    public virtual bool AbleToTriggerNPC() => true;

    public virtual bool IsFreezeMoving() => false;

    /// <summary>Whether another card takes the place of one that enters a pile.</summary>
    public virtual bool CheckToChangeCard(int inputId, out int outputId)
    {
        outputId = inputId;
        return false;
    }

    /// <summary>The card id under which statistics count a played card.</summary>
    public virtual bool CheckCardHasOriginVersion(int inputId, out int outputId)
    {
        outputId = inputId;
        return false;
    }

    /// <summary>Called when another buff is about to be added.</summary>
    public virtual void AdvanceBuff(AbilityBuffBase buff) { }

    /// <summary>Whether another buff takes the place of an arriving time bomb or spirit.</summary>
    public virtual bool CheckToReplaceBuff(AbilityBuffBase buff, out AbilityBuffBase outputBuff)
    {
        outputBuff = buff;
        return false;
    }

    public virtual bool CheckAbleToResistDamage(
        int currentPlayerIndex, int recievePlayerIndex, DamageData damage, BattleModel model, out List<DisplayActionBase>? subActions)
    {
        subActions = null;
        return false;
    }

    public virtual bool CheckAbleToReflectDamage(
        int currentPlayerIndex, int playerIndex, DamageData damage, BattleModel model, out List<DisplayActionBase>? subActions)
    {
        subActions = null;
        return false;
    }

    public virtual bool CheckAbleToWakeUp() => false;

    /// <summary>The holder places an NPC, which the buff may change.</summary>
    public virtual void CheckAndModifyNPCByBuff(NPCBase npc) { }

    public virtual int GetAdditionalDice() => 0;

    /// <summary>The buff's value to its holder, for the AI's scoring.</summary>
    public virtual float GetBuffPoint(BattleModel battleModel, PlayerBase player) => 0;

    /// <summary>Whether that value is computed from the buff's own numbers, which are higher for strong players. Otherwise it is a fixed one.</summary>
    public virtual bool GrowsWithItsNumbers => false;

    public virtual float GetBuffPointForTreeSearchAI(BattleModel model, PlayerBase player) => GetBuffPoint(model, player);

    public virtual ML_StateBuff GetMLState() => new() { buffId = (int)buffType, buffTurn = roundCount };
}
