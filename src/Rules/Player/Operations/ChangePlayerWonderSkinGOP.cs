/*
 * Switches the look of one wonder type, so that of the player's records for it only the chosen one
 * is active. Choosing the default skin leaves all of them inactive. check stores the table row
 * that Apply relies on, so it must run first on the same object.
 */
namespace ZarnGame;

/// <summary>Selects the skin of a wonder type. The default skin shows when no other is in use.</summary>
public class ChangePlayerWonderSkinGOP(string wonderSkinId) : GameOPBase
{
    private WonderSkinExcelEntity? skinExcel;

    /// <summary>The records that it has changed.</summary>
    public List<PlayerOwnedWonderDBEntity> updatedWonderData { get; private set; } = [];

    public override GameOPResultCode check(PlayerData playerData)
    {
        skinExcel = WonderSkinExcelManager.Instance.GetDataByID(wonderSkinId);
        if (skinExcel == null) return GameOPResultCode.ChangeWonderSkin_ExcelNotExist;

        var owned = playerData.ownedWonderSkin.GetValueOrDefault(skinExcel.wonderType, []);
        if (skinExcel.isDefaultSkin)
            return owned.Values.Any(static skin => skin.IsActive) ? GameOPResultCode.Success : GameOPResultCode.ChangeWonderSkin_IsInUse;
        if (!owned.TryGetValue(wonderSkinId, out var target)) return GameOPResultCode.ChangeWonderSkin_SkinNotOwned;
        return target.IsActive ? GameOPResultCode.ChangeWonderSkin_IsInUse : GameOPResultCode.Success;
    }

    protected override void Apply(PlayerData playerData)
    {
        updatedWonderData = [];
        // The type has an entry here: a success needs either an active record or the chosen one in
        // it.
        foreach (var skin in playerData.ownedWonderSkin[skinExcel!.wonderType].Values)
        {
            var isChosen = !skinExcel.isDefaultSkin && skin.wonderSkinID == wonderSkinId;
            if (skin.IsActive == isChosen) continue;
            skin.IsActive = isChosen;
            updatedWonderData.Add(skin);
        }
    }
}
