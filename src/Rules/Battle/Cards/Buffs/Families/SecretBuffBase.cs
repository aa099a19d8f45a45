namespace ZarnGame;

/// <summary>A trap that waits for an enemy's move. Others see that a secret is set, but not which.</summary>
public abstract class SecretBuffBase : AbilityBuffBase
{
    private const string secretName = "Secret";

    protected readonly BuffExcelEntity? secretBuffExcel = BuffExcelManager.Instance.GetDataByID(secretName);

    protected SecretBuffBase() => utilityType = EBuffUtilityType.Secrect;

    public BuffExcelEntity? GetExcelBySecret(bool isSecret) => isSecret ? secretBuffExcel : basicBuffExcel;

    public virtual string GetRealDesc(bool isSecret, PlayerBase? player) => GetExcelBySecret(isSecret)?.buffDesc ?? "";

    public virtual bool CheckToActivate(int currentPlayerIndex, int playerIndex, DamageData damage) => true;
}
