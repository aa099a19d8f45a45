/*
 * Carries a player's answer to a build offer: which wonder, type, level and skin, or that they
 * decline. CheckAction tests it against the battle and the last SelectBuildWonderDA. ExecuteAction
 * then queues the payment and a BuildWonderDA and resumes the main sequence. getRecord and
 * AbsorbRecord store the answer in a database row and read it back, so the two must agree on the
 * columns.
 */
using ProtoBuf;

namespace ZarnGame;

[ProtoContract]
public class ConstructWonderPIAction : PlayerInputActionBase
{
    [ProtoMember(20)] public int wonderIndex;
    [ProtoMember(30)] public EWonderType targetWonderType;
    [ProtoMember(40)] public int targetLevel;
    [ProtoMember(50)] public bool isNotBuild;
    [ProtoMember(60)] public bool manaNotEnoughToBuild;
    [ProtoMember(70)] public string wonderSkinId = "";
    /// <summary>
    /// Found by CheckAction and not serialized, like wonder, which stays unset when the player
    /// declines.
    /// </summary>
    public PlayerBase? player;
    public WonderSundry? wonder;

    public ConstructWonderPIAction() { }

    public ConstructWonderPIAction(
        int playerIndex, int wonderIndex, EWonderType targetWonderType, int targetLevel, bool isNotBuild, string wonderSkinId,
        bool manaNotEnoughToBuild) : base(playerIndex)
    {
        this.wonderIndex = wonderIndex;
        this.targetWonderType = targetWonderType;
        this.targetLevel = targetLevel;
        this.isNotBuild = isNotBuild;
        this.wonderSkinId = wonderSkinId;
        this.manaNotEnoughToBuild = manaNotEnoughToBuild;
    }

    public override EBattleModelState AllowBreakState => EBattleModelState.AcceptBuildingWonder;

    public override bool requirePlayerIndex => true;

    public override GameOPResultCode CheckAction(BattleController controller)
    {
        var model = controller.dataModel;
        player = model.getPlayer(playerIndex);
        if (player == null) return GameOPResultCode.Battle_PlayerNotExist;
        // Declining needs just an existing player; wonder, mana and offer aren't looked at.
        if (isNotBuild) return GameOPResultCode.Success;

        var sundry = model.mapData.GetSundryObject(wonderIndex);
        if (sundry == null) return GameOPResultCode.Battle_SundryIndexNotExist;
        // Another kind of sundry turns into null here, which gives it a result code distinct from
        // that of a missing index.
        wonder = sundry as WonderSundry;
        if (wonder == null) return GameOPResultCode.Battle_SundryIsNotWonder;
        // The cost depends on the target level alone, and mana exactly equal to it is enough.
        if (player.currentMana < WonderActionGetter.Instance.GetCostOfLevelUpWonder(targetLevel)) return GameOPResultCode.Battle_NoEnoughMoneyToConstructWonder;
        // An offer with originLevel 1 accepts only targetLevel 2, so a level can't be skipped or
        // repeated.
        return IsOffered(model) ? GameOPResultCode.Success : GameOPResultCode.Battle_WonderCannotConstructOrUpgrade;
    }

    /// <summary>Checks the input against the offer: the same wonder, an allowed type and the next level.</summary>
    private bool IsOffered(BattleModel model) => model.LastDA(typeof(SelectBuildWonderDA)) is SelectBuildWonderDA offer
        && (offer.controllerPlayerIndex, offer.targetWonderIndex, offer.originLevel + 1) == (playerIndex, wonderIndex, targetLevel)
        && offer.allowWonderType.Contains(targetWonderType);

    public override GameOPResultCode ExecuteAction(BattleController controller)
    {
        var result = base.ExecuteAction(controller);
        // A failed base result returns before the state changes or anything is queued here.
        if (!result.IsGeneralSuccsess()) return result;
        var (model, builder) = (controller.dataModel, controller.dataModel.players[playerIndex]);
        // Ends the state in which this input is accepted, before the consequences are queued.
        model.modelState = EBattleModelState.WaitingSystemAction;
        // The payment goes into the queue ahead of the build, and declining costs nothing.
        if (!isNotBuild)
            controller.EnqueueDisplayAction(new ModifyManaDA(
                playerIndex, -WonderActionGetter.Instance.GetCostOfLevelUpWonder(targetLevel), EModifyManaSourceType.ConstructWonder,
                useSound: false, shouldLog: true, showUI: true));
        // Queued for a declined offer too; isNotBuild then keeps it from changing the wonder.
        controller.EnqueueDisplayAction(new BuildWonderDA(
            builder.info.belongRace, wonderIndex, targetWonderType, targetLevel, isNotBuild, isServerForceAction, wonderSkinId,
            manaNotEnoughToBuild) { builderIndex = playerIndex });
        // Called last, so that payment and build are already in the queue when the sequence
        // resumes.
        controller.MainSequence_ResumeAfterOffer(builder);
        return result;
    }

    public override BattleRecordPIADBEntity getRecord()
    {
        var row = base.getRecord();
        row.intParam1 = playerIndex;
        row.intParam2 = wonderIndex;
        row.intParam3 = (int)targetWonderType;
        row.intParam4 = targetLevel;
        // Two values share this column, as in True:skin. The flag stands first because its text
        // never contains a colon, while a skin id might.
        row.otherParam1 = $"{isNotBuild}:{wonderSkinId}";
        row.otherParam2 = manaNotEnoughToBuild.ToString();
        return row;
    }

    public override void AbsorbRecord(BattleRecordPIADBEntity row)
    {
        base.AbsorbRecord(row);
        playerIndex = row.intParam1;
        wonderIndex = row.intParam2;
        targetWonderType = (EWonderType)row.intParam3;
        targetLevel = row.intParam4;
        // Splits at the first colon only: False:a:b gives False and the skin a:b.
        var parts = row.otherParam1.Split(':', 2);
        // Text that can't be parsed counts as false, and a value without a colon leaves the skin
        // empty.
        isNotBuild = bool.TryParse(parts[0], out bool skips) && skips;
        wonderSkinId = parts.Length > 1 ? parts[1] : "";
        manaNotEnoughToBuild = bool.TryParse(row.otherParam2, out bool isShort) && isShort;
    }

    public override string GetPIALog() => base.GetPIALog() +
        $"[player = {playerIndex}, Wonder Index = {wonderIndex}, Wonder Type = {targetWonderType}, Target Level = {targetLevel}, " +
        $"Is not built = {isNotBuild}] {(isServerForceAction ? "FORCE" : "")}";
}
