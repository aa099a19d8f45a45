namespace Morvia.Game.Entity;

public sealed class CustomDiceExcelManager : ExcelManager<CustomDiceExcelManager, CustomDiceExcelEntity, string>
{
    /// <summary>The dice that everybody may use, in table order.</summary>
    public List<CustomDiceExcelEntity> GetDefautltDiceList => [.. GetList().Where(dice => dice.IsDefaultDice)];

    /// <summary>Disabled dice are dropped as the table loads.</summary>
    public override bool Init(bool forceInit = false)
    {
        if (IsInitialized && !forceInit) return true;
        if (!base.Init(forceInit)) return false;
        KeepRows(dice => dice.Enable);
        return true;
    }

    /// <summary>The dice that the player owns or that are advertised to them.</summary>
    public List<CustomDiceExcelEntity> GetShowableDices(PlayerData playerData) =>
        [.. GetList().Where(dice => dice.IsDefaultDice || dice.ShowIfNotHave || playerData.ownedDice?.ContainsKey(dice.DiceID) == true)];

    public CustomDiceExcelEntity GetDataWithoutException(string diceID) => GetDataByID(diceID ?? "") ?? GetDefautltDiceList[0];
}
