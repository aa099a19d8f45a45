namespace ZarnGame;

/// <summary>An advantage that a player chose before the first turn.</summary>
public abstract class BlessBase
{
    public string? blessId;
    /// <summary>The owner's player index; -1 until it is assigned.</summary>
    public int owner = -1;

    public BlessExcelEntity? GetExcel => blessId == null ? null : BlessExcelManager.Instance.GetDataByID(blessId);

    /// <summary>What it gives at the battle's start.</summary>
    public virtual List<DisplayActionBase> GetDAs(BattleController controller) => owner == -1 || GetManaAdjust() == 0
        ? []
        : [new ModifyManaDA(owner, GetManaAdjust(), EModifyManaSourceType.Bless, useSound: false, shouldLog: false, showUI: true)];

    public void SetBlessId(string id) => blessId = id;

    public void SetOwner(int owner) => this.owner = owner;

    public bool CheckIsNormalBuff() => owner != -1 && GetExcel != null;

    public string GetName() => GetExcel?.blessName ?? "EMPTY";

    public int GetManaAdjust() => GetExcel?.manaAdjust ?? 0;
}
