namespace ZarnGame;

/// <summary>What happens to a player's layouts outside the editor.</summary>
public static class HomelandLayouts
{
    /// <summary>In a mode that shows homelands, moves the battle to the first of these that exists.</summary>
    /// <param name="homelands">In seat order; <c>null</c> for a player who uses none.</param>
    public static void Host(BattleSetting setting, IEnumerable<PlayerHomeLand?> homelands)
    {
        if (setting.gameMode.GetExcel() is not { useHomeland: true }) return;
        setting.playerHomeLand = homelands.FirstOrDefault(static view => view is { backgroundID: not "" });
        if (setting.playerHomeLand != null) setting.overrideMapID = HomelandGrid.BoardId;
    }

    /// <summary>Gives the player the default decorations, and places them in layout 0, which is created if it is missing.</summary>
    public static void GiveDefault(PlayerData player)
    {
        var rows = HomeLandDefaultDecoExcelManager.Instance.GetList();
        new ApplyFinalRewardGOP(
            [.. rows.Select(static row => new SingleFinalRewardData { rewardType = FinalRewardType.Decoration, stringParam = row.DecoID, quantity = 1 })])
            .execute(player);

        var layout = player.playerDecoDeck?.GetValueOrDefault(0) ?? AddEmpty(player, 0);
        layout.DecosInDeck = [];
        foreach (var row in rows)
        {
            if (row.decoTypeExcel?.DecoLayerType == EHomelandDecoLayer.Background)
            {
                layout.DeckBackgroundID = row.DecoID;
                continue;
            }
            layout.DecosInDeck.Add(new()
            {
                PlayerKey = layout.PlayerKey, decoID = row.DecoID, faceDir = row.EFaceDir,
                cornerPointZarnCordX = row.cornerPosX, cornerPointZarnCordY = row.cornerPosY,
            });
        }
        Renumber(player);
    }

    public static PlayerDecoDeckDBEntity AddEmpty(PlayerData player, int index) => (player.playerDecoDeck ??= [])[index] = new()
    {
        PlayerKey = player.playerDBEntity?.PlayerKey ?? "",
        DeckIndex = index,
        DecoDeckName = GameDefinitions.Instance.HOMELAND_DECK_DEFAULT_NAME,
        DeckBackgroundID = GameDefinitions.Instance.HOMELAND_DECK_DEFAULT_BG,
    };

    /// <summary>Rebuilds <see cref="PlayerData.playerNowUsingDecos"/>, which grows by a whole layout at every edit, and numbers it from 0.</summary>
    public static void Renumber(PlayerData player)
    {
        player.playerNowUsingDecos = [.. (player.playerDecoDeck ?? []).Values.SelectMany(static layout => layout.DecosInDeck)];
        foreach (var (index, deco) in player.playerNowUsingDecos.Index()) deco.playerUsingDecoKey = index;
    }
}
