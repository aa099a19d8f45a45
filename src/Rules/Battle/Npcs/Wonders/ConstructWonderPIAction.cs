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
    public PlayerBase? player;
    public WonderSundry? wonder;

    public ConstructWonderPIAction() { }

    public ConstructWonderPIAction(int playerIndex, 
        int wonderIndex, EWonderType targetWonderType, int targetLevel, bool isNotBuild, string wonderSkinId,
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

    public override GameOPResultCode CheckAction(BattleController controller) => throw new NotImplementedException();

    public override GameOPResultCode ExecuteAction(BattleController controller) => throw new NotImplementedException();

    public override BattleRecordPIADBEntity getRecord() => throw new NotImplementedException();

    public override void AbsorbRecord(BattleRecordPIADBEntity row) => throw new NotImplementedException();

    public override string GetPIALog() => throw new NotImplementedException();
}
