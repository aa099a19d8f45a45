namespace ZarnGame;

public partial class PlayerData
{
    public int GetDecoAllCount(string decoId) => playerOwnedDecoData?.GetValueOrDefault(decoId)?.ownAmount ?? 0;

    public int GetDecoPieceCount(string decoId) => playerOwnedDecoPiecesData?.GetValueOrDefault(decoId)?.ownedPieces ?? 0;

    public bool CanCombine(HomeLandFacilityExcelEntity deco) => GetDecoPieceCount(deco.DecoID) >= deco.decoRarityExcel?.requirNum;

    /// <summary>How many of a decoration a layout can still take.</summary>
    public int Get_RemainDecoCount(string decoId, int deckIndex)
    {
        var owned = GetDecoAllCount(decoId);
        return owned == 0 || playerDecoDeck?.GetValueOrDefault(deckIndex) is not { } deck
            ? owned
            : owned - deck.DecosInDeck.Count(deco => deco.decoID == decoId);
    }

    /// <summary>The layout in use; an empty one when there is none.</summary>
    public PlayerHomeLand GetPlayerHomeLand()
    {
        var homeland = new PlayerHomeLand();
        if (playerSetting != null && playerDecoDeck?.GetValueOrDefault(playerSetting.UsingHomelandIndex) is { } deck) homeland.AbsorbFromPlayerDecoDeck(deck);
        return homeland;
    }

    /// <returns>1 when a placed decoration has no number of its own yet.</returns>
    public int Get_NoDuplicate_PlayerUsingDecoKey() =>
        playerNowUsingDecos?.Exists(static deco => deco.playerUsingDecoKey == 0) == true ? 1 : 0;
}
