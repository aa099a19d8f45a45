using System.Globalization;
using Morvia.Core.Data;

namespace Morvia.Game.Entity;

/// <summary>A condition that a player must meet to be offered a slot.</summary>
public sealed class SlotConstarin(EShopSlotConstrainType constrainType, List<string>? paramList)
{
    public EShopSlotConstrainType constrainType { get; } = constrainType;

    public List<string>? paramList { get; } = paramList;

    /// <summary>The first parameter; 0 if it is missing, which the content check reports.</summary>
    public int Lower => Parameter(0);

    public int Upper => Parameter(1);

    /// <summary><c>null</c> if the cell doesn't begin with a constraint's name.</summary>
    public static SlotConstarin? Parse(StringList cell) =>
        cell.List is [var name, .. var parameters] && Enum.TryParse<EShopSlotConstrainType>(name, out var type)
            ? new(type, parameters.Count > 0 ? parameters : null)
            : null;

    public static int GetPlayerHighestArena(PlayerData playerData) =>
        ArenaExcelManager.Instance.GetDataByELO(playerData.playerDBEntity!.HighestELO, EArenaType.Standard)?.arenaLv ?? 1;

    public bool IsMatchConstarin(PlayerData playerData, string shopId)
    {
        var player = playerData.playerDBEntity!;
        var bought = playerData.shopRefreshTable?.GetValueOrDefault(shopId)?.totalBoughtCount ?? 0;
        return constrainType switch
        {
            EShopSlotConstrainType.ByPlayerArena => IsInRange(GetPlayerHighestArena(playerData)),
            EShopSlotConstrainType.ByPlayerLevel => IsInRange(player.AccountLevel),
            EShopSlotConstrainType.AdItem_Diamond => false,
            // The parameters are a stage and the length of the cycle.
            EShopSlotConstrainType.ShopMainBuyCount => Lower == (Upper == 0 ? bought : bought % Upper),
            EShopSlotConstrainType.TotalPaymentBetween => Lower <= player.totalPaymentValue && (Upper == -1 || player.totalPaymentValue <= Upper),
            _ => true,
        };
    }

    /// <summary>For a level or arena: whether the player has moved into the range since the last refresh.</summary>
    public bool IsNeedUpdate(PlayerDBEntity player) => constrainType switch
    {
        EShopSlotConstrainType.ShopMainBuyCount or EShopSlotConstrainType.TotalPaymentBetween => true,
        EShopSlotConstrainType.ByPlayerArena => IsInRange(player.ArenaLV) && !IsInRange(player.LastRefreshArenaLv),
        EShopSlotConstrainType.ByPlayerLevel => IsInRange(player.AccountLevel) && !IsInRange(player.LastRefreshedPlayerLv),
        _ => false,
    };

    private bool IsInRange(int level) => Lower <= level && level <= Upper;

    private int Parameter(int index) => int.TryParse(paramList?.ElementAtOrDefault(index), CultureInfo.InvariantCulture, out int value) ? value : 0;
}
