namespace ZarnGame;

/// <summary>Selects a dice skin. The default skin needs no record: it shows when no other is in use.</summary>
public class ChangePlayerDiceSkinGOP(string diceSkinIDToChange) : GameOPBase
{
    /// <summary>The records that it has changed.</summary>
    public List<PlayerOwnedDiceDBEntity> updateDiceDB { get; } = [];

    public override GameOPResultCode check(PlayerData playerData)
    {
        if (CustomDiceExcelManager.Instance.GetDataByID(diceSkinIDToChange) is not { } row) return GameOPResultCode.NotValidDiceSkinIDError;
        return row.IsDefaultDice || playerData.ownedDice?.ContainsKey(diceSkinIDToChange) == true
            ? GameOPResultCode.Success
            : GameOPResultCode.NotOwnedDiceSkinError;
    }

    protected override void Apply(PlayerData playerData)
    {
        var active = playerData.GetNowActiveDiceModelID();
        if (active == diceSkinIDToChange) return;
        Use(playerData, active, isActive: false);
        Use(playerData, diceSkinIDToChange, isActive: true);
    }

    private void Use(PlayerData playerData, string diceId, bool isActive)
    {
        if (playerData.ownedDice?.GetValueOrDefault(diceId) is not { } dice) return;
        dice.IsActive = isActive;
        updateDiceDB.Add(dice);
    }
}
