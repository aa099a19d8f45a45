using Engine;

namespace ZarnGame.Ui;

/// <summary>Templates that rows name and that don't exist: heroes, dice, wonders and the like, and what screens show of shops, prizes and missions.</summary>
internal sealed class RowTemplateCheck : IClientCheck
{
    public IEnumerable<string> FindMistakes(TemplateLibrary templates)
    {
        var heroes = CharCardExtendExcelManager.Instance;
        IEnumerable<(string Name, string By)>[] calls =
        [
            CharacterModelExcelManager.Instance.GetList().Select(
                skin => (HeroTokens.TemplateOf($"{heroes.GetDataByID(skin.charCardID)?.modelName}/{skin.modelName}"), $"the hero skin {skin.ID}")),
            CustomDiceExcelManager.Instance.GetList().Select(static dice => (dice.PrefabName, $"the dice {dice.ID}")),
            WonderSkinPrefabExcelManager.Instance.GetList().Select(static skin => (skin.prefabName, $"the wonder {skin.ID}")),
            NPCExcelManager.Instance.GetList().Select(static npc => (npc.npcPrefabName, $"the NPC {npc.ID}")),
            HomeLandFacilityExcelManager.Instance.GetList().Where(static deco => deco.DecoType != EDecoType.Background)
                .Select(static deco => (deco.PrefabName, $"the decoration {deco.ID}")),
            HomeLandDecoRarityExcelManager.Instance.GetList().Select(static rarity => (rarity.rarityParticalPrefab, $"the decorations' rarity {rarity.ID}")),
            GachaItemExcelManager.Instance.GetList().Select(static item => (item.GachaItemPrefabName, $"the gacha's prize {item.ID}")),
            ShopSlotContentExcelManager.Instance.GetList().Select(static slot => (slot.slotContentPrefab, $"the shop's slot {slot.ID}")),
            GiftSlotExcelManager.Instance.GetList().Select(static slot => (slot.slotContentPrefab, $"the gift {slot.ID}")),
            MissionExcelManager.Instance.GetList().Select(static mission => (mission.missionAnimPrefab, $"the mission {mission.ID}")),
        ];
        return calls.SelectMany(static call => call).Where(call => call.Name is not ("" or "None" or "N/A") && !templates.Has(call.Name))
            .Select(static call => $"There is no template {call.Name}, which {call.By} needs");
    }
}
