using Engine;

namespace ZarnGame.Client;

/// <summary>What the homeland's screens share.</summary>
internal static class HomelandScreens
{
    public static string TextOf(string id, params object[] values) => Localizer.GetTextOrName("UIHomeland", id, values);

    /// <summary>The default name is stored in English.</summary>
    public static string LayoutName(string stored) => stored == GameDefinitions.Instance.HOMELAND_DECK_DEFAULT_NAME ? TextOf("DefaultName") : stored;

    public static void OpenCatalogue()
    {
        if (Screens.PopupDirectly<HomelandIllustrationPopup>() is { } catalogue) catalogue.Init();
    }

    /// <summary>From the editor, it is left first as by its back button.</summary>
    public static void OpenGacha()
    {
        if (Screens.currentPanel is BuildHomeLandFacilityPanel editor) editor.OnClick_BackToMain();
        Screens.GoToShop(EShopPanelAction.GoToGacha);
    }

    public static void ShowDecoration(HomeLandFacilityExcelEntity deco, Image icon, Image flag, Image frame)
    {
        AsyncDataGetter.Load_Homeland_Facility_IconWithAsync(deco.UIImage, RewardWidgets.Into(icon));
        flag.Sprite = StaticDataGetter.Load_Homeland_Rarity_Icon(deco.decoRarityExcel!.flagImg);
        frame.Sprite = StaticDataGetter.Load_Homeland_Rarity_Icon(deco.decoRarityExcel.frameImg);
    }

    /// <summary>Shows one entry for each row. Entries are copied from the pattern when there are too few, and hidden when there are too many.</summary>
    public static void Fill<TEntry, TRow>(List<TEntry> entries, TEntry pattern, IReadOnlyList<TRow> rows, Action<TEntry, TRow, int> show)
        where TEntry : Component
    {
        while (entries.Count < rows.Count) entries.Add(SceneObject.Instantiate(pattern, pattern.Transform.Parent));
        foreach (var (index, entry) in entries.Index())
        {
            entry.Object.Active = index < rows.Count;
            if (index < rows.Count) show(entry, rows[index], index);
        }
    }
}
