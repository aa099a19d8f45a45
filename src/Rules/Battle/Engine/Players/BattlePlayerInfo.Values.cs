namespace ZarnGame;

// Values that follow from deck, levels and tables, each computed on first use and kept.
public partial class BattlePlayerInfo
{
    public int maxLife => throw new NotImplementedException();

    /// <summary>The part of the life that the deck's cards give.</summary>
    public int deckProvidedLife => throw new NotImplementedException();

    /// <summary>Percent.</summary>
    public float CardAndCharGrowthRatio => throw new NotImplementedException();

    public int calculateCardGrowthLv => throw new NotImplementedException();

    public int calculateCharCardGrowthLv => throw new NotImplementedException();

    public PlayerLevelUpExcelEntity? playerLevelExcel => PlayerLevelUpExcelManager.Instance.GetDataByLv(playerAccountLevel);

    /// <summary>The base attack in percent.</summary>
    public float getAttackRatio() => throw new NotImplementedException();

    public void CalculateCardAndCharCardGrowthLv() => throw new NotImplementedException();
}
