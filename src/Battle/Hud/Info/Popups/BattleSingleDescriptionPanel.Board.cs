/*
 * Fills the picture, title and description for a map slot, a wonder or an NPC from the matching
 * row of its excel manager. Slots go through Show, which finds the row by the effect's class name,
 * so that name has to equal the row's ID. Without a row, a slot or an NPC leaves the panel as it
 * was, while a wonder turns into an empty plot. Wonder texts also depend on the running battle,
 * because the owner's strength goes into them.
 */
using Engine;

namespace ZarnGame.Battle;

// What stands on the board.
public partial class BattleSingleDescriptionPanel
{
    /// <summary>Before a battle, a slot can still hide what it will be.</summary>
    public void SetData_MapSlot(MapGridSlot slot) => Show(slot.SlotEffect ?? slot.slotEffect ?? new MapSlotEffect_None());

    /// <summary>Shows the wonder's value for the owner to whom it is worth most.</summary>
    public void SetData_Wonder(WonderSundry wonder, bool isAlly)
    {
        if (WonderExcelManager.Instance.GetDataByID($"{wonder.wonderType}") is not { } row)
        {
            Show(new MapSlotEffect_Wonder());
            titleText.Content = Localizer.GetLocalization("BattleScreen", "EmptyPlotName");
            descText.Content = Localizer.GetLocalization("BattleScreen", "EmptyPlot");
            return;
        }
        // The picture of the wonder standing in the battle comes first, then the row's icon, then
        // "Empty".
        iconImage.Sprite = ClientBattleControllerBase.Instance?.getWonder(wonder.index) is { } view && view.Picture is { } picture
            ? picture
            : SpriteOr("Sprite/Wonder/", row.iconName, "Empty");
        titleText.Content = row.wonderName;
        // Owners are matched by race, so several players can share a wonder; without a battle the
        // list is empty.
        var owners = ClientBattleControllerBase.Instance?.dataModel.players.Where(player => player.info.belongRace == wonder.ownRace).ToList() ?? [];
        if (owners.Count == 0)
        {
            descText.Content = row.GetDescWithoutLevel();
            return;
        }
        // The check for an empty list has to come first, as MaxBy throws on an empty sequence of
        // value tuples. Among equal values the first player wins.
        var (value, best) = owners.Select(owner => (Value: WorthTo(owner, wonder), Owner: owner)).MaxBy(static worth => worth.Value);
        descText.Content = value > 0 ? WonderWords.Of(row, wonder.level, best) : row.GetDescWithoutLevel();
    }

    public void SetData_NPC(NPCBase npc)
    {
        if (NPCExcelManager.Instance.RowOf(npc) is not { } row) return;
        iconImage.Sprite = SpriteOr("Sprite/CardUISprite/", row.iconName, "Banana");
        titleText.Content = row.NameOf(npc);
        descText.Content = npc.GetRealDesc(row.npcDesc);
    }

    private void Show(MapSlotEffectBase effect)
    {
        if (MapSlotExcelManager.Instance.GetDataByID(effect.GetType().Name) is not { } row) return;
        iconImage.Sprite = SpriteOr("Sprite/Slot/", row.iconName, "None");
        if (centerImage != null)
        {
            // The object is switched off for other effects, so a reused panel does not keep the
            // middle picture of an earlier slot.
            centerImage.Object.Active = effect is MapSlotEffect_RewardMapBase;
            if (centerImage.Object.Active) centerImage.Texture = StaticDataGetter.LoadMiddleSlotTexture(row.middleTextureName);
        }
        titleText.Content = row.slotName;
        descText.Content = effect.GetRealDesc(row.slotDesc, ClientBattleControllerBase.Instance);
        // For a slot that gives a card, the card's short wording follows on a new line, at the own
        // player's account level.
        if (effect is MapSlotEffect_GainCardBase gain && ClientBattleControllerBase.Instance is { } battle && battle.GetSelfPlayerBase() is { } self)
            descText.Content += $"\n{CardWords.Of(battle.dataModel.GetArenaSlotCard(self.info.playerAccountLevel, gain.gainCardId), self, complicated: false)}";
    }

    private static int WorthTo(PlayerBase owner, WonderSundry wonder)
    {
        // Starts from the owner's ratios for wonder damage and puts the wonder's total against one
        // target in as the base value, so owners of the same wonder differ by their ratios.
        var worth = owner.GetAllRatio(EDamageSourceType.Wonder);
        worth.originValue = WonderActionGetter.Instance.GetWonderTotalValue([owner], wonder, totalTargets: 1);
        worth.canBeDefense = false;
        worth.thirdDefensePercentage = 100;
        return worth.getFinalValue();
    }

    private static Sprite SpriteOr(string folder, string name, string otherwise) =>
        StaticDataGetter.FindAsset<Sprite>(folder, name) is { } found ? found : StaticDataGetter.LoadAsset<Sprite>(folder, otherwise);
}
