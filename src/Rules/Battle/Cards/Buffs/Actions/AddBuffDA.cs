/*
 * Puts a buff on a player under an id that the caller has drawn beforehand, as ManaOffsetBless
 * does with GetNextCounter. Execute clones the buff, lets the player's carrier hold the clone,
 * then runs the extra steps that its kind calls for. Undo takes it out by the same id.
 */
namespace ZarnGame;

/// <summary>Each model stores its own clone of the buff given here.</summary>
public class AddBuffDA : DisplayActionBase
{
    public int playerIndex = -1;
    public int buffId = -1;
    public AbilityBuffBase buff;

    public AddBuffDA(int playerIndex, int buffId, AbilityBuffBase buff, bool showAnimation)
    {
        this.playerIndex = playerIndex;
        this.buffId = buffId;
        this.buff = buff;
        mShouldShowAnimation = showAnimation;
    }

    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        var player = this.FindPlayer(model, playerIndex);
        var stored = buff.Clone();
        player.buffCarrier.Hold(buffId, stored);
        // These steps work on the clone and on this model's player, so the buff given to the
        // action stays as it was.
        if (stored is CharacterPassiveBuffBase passive) passive.PassCharacterData(player);
        if (stored is EnhanceCardBuffBase enhancement) enhancement.EnhanceHand(player);
        if (stored.BuffType == EBuffType.SpiritCard) model.Log(ELogType.GodPossess, playerIndex, 1);
        if (stored.utilityType == EBuffUtilityType.PositiveEquip) model.Log(ELogType.Equipment, playerIndex, 1);
    }

    /// <summary>
    /// Removes whatever lies under buffId, so the id must be unused when Execute runs.
    /// </summary>
    public override void Undo(BattleModel model) => model.players[playerIndex].buffCarrier.buffDictionary.Remove(buffId);

    public override DisplayActionBase SelfCopy() => ShallowCopy();

    public override string GetDALog() =>
        base.GetDALog() +
        $"[player = {playerIndex}, buffId = {buffId}, buff = {buff}, " +
        $"buff Type = {buff.BuffType}]; subDA [{SubActionLogs()}]";

    /// <summary>
    /// Derived character passives are kept out of the battle history.
    /// </summary>
    public override List<BattleHistory> GetDAHistorys() => buff.BuffType == EBuffType.CharacterPassiveSkillDerived
        ? []
        : [new BattleHistory { receiverIndex = playerIndex, showReceiver = true, DAname = GetType().Name }];
}
