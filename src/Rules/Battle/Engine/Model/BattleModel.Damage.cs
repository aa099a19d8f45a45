namespace ZarnGame;

public partial class BattleModel
{
    /// <summary>A record with the player's percentages as attacker and defender.</summary>
    public DamageData GetAllRatioOfPlayer(int playerId) => throw new NotImplementedException();

    /// <summary>Writes both players' percentages into the record.</summary>
    public int GetTrueDamage(DamageData damage, int targetID) => throw new NotImplementedException();

    public bool CheckDamageIsLethal(DamageData damage, int targetID) => throw new NotImplementedException();
}
