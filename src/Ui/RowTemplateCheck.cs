/*
 * Goes through tables of the game's static data and yields one message for each row whose template
 * the given library doesn't have. Each table is paired with a function that takes the name from a
 * row, and the local Find tests them all alike. A further table with template names needs its own
 * entry in the list, or this check passes over it.
 */
using Engine;

namespace ZarnGame.Ui;

/// <summary>Templates that rows name and that don't exist.</summary>
internal sealed class RowTemplateCheck : IClientCheck
{
    public IEnumerable<string> FindMistakes(TemplateLibrary templates)
    {
        // A skin holds only its own model's name; the hero's half of the path comes from here and
        // is empty if the hero has no row.
        var heroes = CharCardExtendExcelManager.Instance;
        return
        [
            .. Find(
                CharacterModelExcelManager.Instance,
                skin => HeroTokens.TemplateOf($"{heroes.GetDataByID(skin.charCardID)?.modelName}/{skin.modelName}")),
            .. Find(CustomDiceExcelManager.Instance, static dice => dice.PrefabName),
            .. Find(WonderSkinPrefabExcelManager.Instance, static skin => skin.prefabName),
            .. Find(NPCExcelManager.Instance, static npc => npc.npcPrefabName),
            .. Find(HomeLandFacilityExcelManager.Instance, static deco => deco.DecoType == EDecoType.Background ? "" : deco.PrefabName),
            .. Find(HomeLandDecoRarityExcelManager.Instance, static rarity => rarity.rarityParticalPrefab),
            .. Find(GachaItemExcelManager.Instance, static item => item.GachaItemPrefabName),
            .. Find(ShopSlotContentExcelManager.Instance, static slot => slot.slotContentPrefab),
            .. Find(GiftSlotExcelManager.Instance, static slot => slot.slotContentPrefab),
            .. Find(MissionExcelManager.Instance, static mission => mission.missionAnimPrefab),
        ];

        // An empty name, "None" or "N/A" counts as no template, which is how backgrounds are left
        // out above.
        IEnumerable<string> Find<TRow, TKey>(DataWithIDManager<TRow, TKey> table, Func<TRow, string> nameOf)
            where TRow : DataWithID<TKey>
            where TKey : notnull =>
            from row in table.GetList()
            let name = nameOf(row)
            where name is not ("" or "None" or "N/A") && !templates.Has(name)
            select $"There is no template {name}, which the row {row.ID} of {typeof(TRow).Name} needs";
    }
}
