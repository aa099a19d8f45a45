/*
 * Turns one BattleHistory row into icons, a sentence and a height. SetData sets the icons through
 * the Show methods, which also append to the shared names list; that list fills the placeholders
 * from {4} on in HistoryText.Describe. InsertSub then adds follow-up rows below, each making the
 * entry taller. An entry can be refilled: SetData clears the names and hides earlier sub-rows, so
 * it has to run before the InsertSub calls that belong to its row.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>One entry of the history: icons of who and what was involved, a sentence, and the sub-rows that followed from it.</summary>
[NeedsRect]
public class SingleHistroyItem : Component
{
    private const float Height = 128;
    private const float SubHeight = 50;
    private const float TextMargins = 66;

    /// <summary>Buffs name their source by id: below this a card, above <see cref="FirstSkillId"/> a hero's skill.</summary>
    private const int CardIds = 10000;
    private const int FirstSkillId = 100000;

    [Part] public SingleSubHistroyItem template = null!;
    [Part] public Transform container = null!;
    [Part] public Image item_background = null!;
    [Part] public Sprite gray_BG = null!;
    [Part] public Sprite red_BG = null!;
    [Part] public Sprite secret_sp = null!;
    [Part] public Sprite slot_BG = null!;
    [Part] public RectTransform icons = null!;
    [Part] public HistoryIcon caster_OB = null!;
    [Part] public HistoryIcon card_OB = null!;
    [Part] public HistoryIcon skill_OB = null!;
    [Part] public HistoryIcon npc_OB = null!;
    [Part] public HistoryIcon slot_OB = null!;
    [Part] public HistoryIcon wonder_OB = null!;
    [Part] public HistoryIcon receiver_OB = null!;
    [Part] public SceneObject miniArrow = null!;
    [Part] public Text describe_text = null!;

    [NotCopied] private readonly List<SingleSubHistroyItem> sub_items = [];
    [NotCopied] private readonly List<string> names = [];
    [NotCopied] private int subCount;

    public void SetData(BattleHistory row)
    {
        names.Clear();
        caster_OB.ShowPlayer(row.showCaster ? row.caster : null);
        var summonsGod = row.use_card?.cardBaseExcel?.id == GameDefinitions.Instance.CARD_ID_CallUpGod;
        receiver_OB.ShowPlayer(row.showReceiver && !summonsGod ? row.receiver : null);
        // Card, skill, slot, NPC and wonder add their names in this order, so swapping two calls
        // can change which name lands in {4}, unless SubjectOf replaces it.
        ShowCard(row);
        ShowSkill(row);
        ShowSlot(row);
        ShowNpc(row);
        ShowWonder(row);
        // Comes last because it overrides icons set above: a source card replaces the used one,
        // and a source skill hides it.
        if (row.triggerBuff is { } buff) ShowBuffSource(row, buff);

        var (caster, receiver) = (row.caster, row.receiver);
        describe_text.Content = HistoryText.Describe(
            row, [HistoryText.NameOf(caster), HistoryText.NameOf(receiver), HistoryText.ColorOf(caster), HistoryText.ColorOf(receiver), .. names]);
        var hurts = row.damage is { damageType: not EDamageType.Heal } damage && damage.receiverIndex == DisplayerHandler.Instance.thisClientIndex;
        item_background.Sprite = hurts ? red_BG : gray_BG;
        // Reads the receiver's icon and the names, so it has to follow the Show calls. A receiver
        // with neither a caster nor a named thing beside it gets no arrow.
        miniArrow.Active = receiver_OB.Object.Active && (row.showCaster || names.Count > 0);
        // The text gets the width that the icons leave, so their layout is updated first. With an
        // entry 800 wide and icons 300 wide, 800 - 300 - 66 leaves 434.
        UpdateUILayoutAndContentSizeFitter.UpdateNestedUI(icons);
        describe_text.Rect.Width = Object.Rect.Width - icons.Width - TextMargins;
        SetSubCount(0);
    }

    public void InsertSub(BattleHistory row)
    {
        // Clones the template only when the existing sub-rows are all in use; after SetData the
        // count is 0 again and old ones are refilled first.
        if (subCount == sub_items.Count) sub_items.Add(SceneObject.Instantiate(template.Object, container).GetComponent<SingleSubHistroyItem>()!);
        sub_items[subCount].SetData(row);
        SetSubCount(subCount + 1);
    }

    private void SetSubCount(int count)
    {
        subCount = count;
        foreach (var (index, item) in sub_items.Index()) item.Object.Active = index < count;
        // Two sub-rows give 128 + 50 * 2 = 228.
        Object.Rect.Height = Height + SubHeight * count;
    }

    private static BaseCardExcelEntity? RowOf(int cardId) => BaseCardExcelManager.Instance.GetDataByID(cardId);

    private void ShowCard(BattleHistory row)
    {
        if (row.use_card is not { } card)
        {
            // Stun gun damage without a shown caster still gets the card's picture, though no name
            // is added for it.
            var isStunGun = !row.showCaster && row.damage?.damageSource == EDamageSourceType.SunGun;
            ShowCard(isStunGun ? RowOf(GameDefinitions.Instance.CARD_ID_StunGun) : null);
            return;
        }
        // A secret hidden from this client gets neither its level nor its real picture. Cards of
        // rarity "other" get no level either, and a missing level counts as 1.
        var hasLevel = !HistoryText.IsHidden(card, row.caster) && card.cardBaseExcel?.rarityType != CardRarityType.other;
        names.Add(HistoryText.NameOf(card, row.caster) + (hasLevel ? HistoryText.Format("Level", card.cardLevelExcel?.cardLevel ?? 1) : ""));
        if (HistoryText.IsHidden(card, row.caster)) card_OB.Show(secret_sp);
        else ShowCard(card.cardBaseExcel);
    }

    private void ShowCard(BaseCardExcelEntity? card) => card_OB.Show(card is null ? null : StaticDataGetter.LoadUICardSprite(card.imageName), slot_BG);

    private void ShowSkill(BattleHistory row)
    {
        // A row with a skill must have a caster, whose hero card selects the icon.
        skill_OB.Show(row.skill is null ? null : SkillIcon(row.caster!.characterCard.cardId, isPassive: false));
        if (row.skill is { } skill) names.Add(skill.GetName());
    }

    /// <summary>The ids of passives end with 2, or with 1 and two more digits.</summary>
    private static bool IsPassive(int skillId) => skillId % 10 == 2 || skillId / 100 % 10 == 1;

    private static Sprite? SkillIcon(int hero, bool isPassive) => CharCardExtendExcelManager.Instance.GetDataByID(hero) is not { } icons ? null
        : isPassive ? StaticDataGetter.LoadPassiveSkillIcon(icons.passiveSkillIconName) : StaticDataGetter.LoadActiveSkillIcon(icons.activeSkillIconName);

    private void ShowSlot(BattleHistory row)
    {
        var isShown = row.showSlot || row.DAname == nameof(StayAtSlotDA);
        // A shown slot without an effect, or whose effect has no table row, gets no icon but still
        // adds the plain slot's name.
        var kind = isShown && row.slot?.SlotEffect is { } effect ? MapSlotExcelManager.Instance.GetDataByID(effect.GetType().Name) : null;
        // The signs are drawn for light tiles and would be lost on the entry's own colour.
        slot_OB.Show(
            kind is null ? null : StaticDataGetter.LoadSpriteInAtlas("Sprite/Slot/", kind.textureName),
            slot_BG);
        if (isShown) names.Add(kind?.slotName ?? HistoryText.Format("PlainSlot"));
    }

    private void ShowNpc(BattleHistory row)
    {
        var npc = row.triggerNPC is { } trigger ? NPCExcelManager.Instance.RowOf(trigger) : null;
        npc_OB.Show(npc is null ? null : StaticDataGetter.LoadUICardSprite(npc.iconName));
        if (npc is not null) names.Add(npc.NameOf(row.triggerNPC!));
    }

    private void ShowWonder(BattleHistory row)
    {
        var type = BattleHistoryPage.WonderTypeOf(row);
        wonder_OB.Show(type == EWonderType.Empty ? null : StaticDataGetter.LoadWonderIcon($"{type}"), HistoryIcon.FrameOf(OwnsWonder(row)));
        // Adds two names: with nothing named before, {4} is the wonder and {5} its level.
        if (type != EWonderType.Empty) names.AddRange([HistoryText.NameOf(type), $"{row.triggerWonder!.level}"]);
    }

    private static bool OwnsWonder(BattleHistory row) =>
        ClientBattleControllerBase.Instance?.GetSelfPlayerBase() is { } self && row.triggerWonder?.ownRace == self.info.belongRace;

    /// <summary>Spirits name no source and are shown themselves: no card gives some of them.</summary>
    private void ShowBuffSource(BattleHistory row, BuffBase buff)
    {
        var id = row.buffCardID;
        if (id < 0 && buff.GetBuffIconExcel() is { } icon) npc_OB.Show(StaticDataGetter.LoadBuffIcon(icon.botIconStringParam));
        // Negative ids and those from 10000 to 100000 inclusive add no name and leave the card and
        // skill icons as they are.
        if (id is < 0 or (>= CardIds and <= FirstSkillId)) return;
        names.Add(RowOf(id)?.cardName ?? "");
        if (id < CardIds)
        {
            ShowCard(RowOf(id));
            caster_OB.ShowPlayer(row.caster);
            return;
        }
        // Dropping the last three digits gives the hero: 123102 is hero 123 with the passive icon,
        // as it ends with 2, while 123201 gets the active one.
        skill_OB.Show(SkillIcon(id / 1000, IsPassive(id)));
        card_OB.Show(null);
    }
}
