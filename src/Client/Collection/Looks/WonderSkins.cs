/*
 * Leads from a wonder's table row to its type, from the type to the skin in use, and from the skin
 * to its pictures. The panels chain these calls and hand OpenPopup a callback that redraws them.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Looks up the player's wonder skins and their pictures.</summary>
internal static class WonderSkins
{
    /// <summary>
    /// The row's id has to be a name in the enum, or Parse throws.
    /// </summary>
    public static EWonderType TypeOf(WonderExcelEntity wonder) => Enum.Parse<EWonderType>(wonder.id);

    /// <summary>
    /// A chosen id that has no row falls back to the type's default skin.
    /// </summary>
    public static WonderSkinExcelEntity? InUse(EWonderType type) =>
        WonderSkinExcelManager.Instance.GetDataByID(Player.GetWonderSkinInUse().GetValueOrDefault(type, ""))
        ?? WonderSkinExcelManager.Instance.GetDataByID(WonderSkinExcelManager.Instance.GetDefaultSkinId(type));

    public static bool IsOwned(WonderSkinExcelEntity skin) =>
        skin.isDefaultSkin || Player.ownedWonderSkin.GetValueOrDefault(skin.wonderType)?.ContainsKey(skin.id) == true;

    /// <summary>One picture per level, lowest first.</summary>
    public static List<Sprite> Pictures(WonderSkinExcelEntity? skin) =>
    [
        .. WonderSkinPrefabExcelManager.Instance.GetSkinList(skin?.id ?? "")
            .OrderBy(row => row.level)
            .Select(row => StaticDataGetter.LoadWonderInBattleIcon(row.imageName)),
    ];

    public static void OpenPopup(EWonderType type, Action onChanged)
    {
        // The popup gets its data before it is shown.
        Screens.GetPanel<ChangeWonderSkinPopup>(EUIPanelType.Popup).SetData(type, onChanged);
        Screens.PopupDirectly<ChangeWonderSkinPopup>();
    }
}
