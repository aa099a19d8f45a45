namespace ZarnGame;

/// <summary>The only way in which life changes.</summary>
public class ReceiveDamageDA : DisplayActionBase
{
    public int playerIndex;
    public DamageData damage;
    public DamageData? finalDamage;
    public string special_case = "";
    public bool ableToReflect;
    public bool isDeath;
    public int realDamage;

    public ReceiveDamageDA(int playerIndex, DamageData damage, string special_case = "")
    {
        this.playerIndex = playerIndex;
        this.damage = damage;
        this.special_case = special_case;
    }

    public override bool ShouldCheckDeath => true;

    public override bool shouldRecordDA => true;

    public override void PrepareSubActions(BattleModel model) => throw new NotImplementedException();

    public override void Execute(BattleModel model) => throw new NotImplementedException();

    public override void Undo(BattleModel model) => throw new NotImplementedException();

    public override BattleRecordDaDBEntity GetRecordForDB() => throw new NotImplementedException();

    public override string GetDALog() =>
        base.GetDALog() +
        $"[caster player = {damage.casterIndex}, target player Index = {playerIndex}, " +
        $"final damage = {finalDamage}]; SubDA [{SubActionLogs()}]";

    public override List<BattleHistory> GetDAHistorys() => throw new NotImplementedException();
}
