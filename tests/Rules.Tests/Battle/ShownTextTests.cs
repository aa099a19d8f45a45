/*
 * Plays 50 random battles and gathers the texts of buffs, cards, NPCs and slot effects whenever a
 * battle pauses, then searches them all for numbers that were not filled in. TextsOf reads the
 * live model, so it sees only what is there at that pause.
 */
namespace ZarnGame;

/// <summary>Classes fill the numbers into the texts of their rows. Both must agree on which there are.</summary>
public class ShownTextTests
{
    public ShownTextTests() => ShippedContent.Load();

    [Fact]
    public void WhateverABattleShowsHasAllItsNumbers()
    {
        var shown = new SortedSet<string>();
        for (var seed = 0; seed < 50; seed++) RandomBattle.Play(seed, new RandomSetup().Make, battle => shown.UnionWith(TextsOf(battle)));
        // A remaining brace is a placeholder nobody filled; a text ending in ": " has a name but
        // an empty description.
        Assert.DoesNotContain(shown, static text => text.Contains('{') || text.EndsWith(": ", StringComparison.Ordinal));
    }

    private static IEnumerable<string> TextsOf(BattleController battle)
    {
        var model = battle.dataModel;
        foreach (var player in model.players)
        {
            foreach (var buff in player.buffCarrier.buffDictionary.Values.Where(static buff => buff.ShowBuffOnUI()))
                yield return $"{buff.name}: {(buff is SecretBuffBase secret ? secret.GetRealDesc(isSecret: false, player) : buff.GetRealDesc(player, model))}";
            // The skill is checked like a card in hand; without a level row it is read at level 1.
            foreach (var card in player.cardControl.hands.Values.Append(player.activeSkillCard))
                if (card.cardBaseExcel is { } row)
                    yield return $"{row.cardName}: {row.GetDesc(true, false, card.cardLevelExcel?.cardLevel ?? 1, player, 1, 1, keepLinks: false)}";
        }
        foreach (var slot in model.mapData.GetAllSlots())
        {
            // Several rows may name the same class, so its NPC has to fill the text of each.
            if (slot.slotNPC is { } npc)
                foreach (var row in NPCExcelManager.Instance.GetList().Where(row => row.npcClassName == npc.GetType().Name))
                    yield return $"{row.npcID}: {npc.GetRealDesc(row.npcDesc)}";
            if (slot.SlotEffect is { } effect && MapSlotExcelManager.Instance.GetDataByID(effect.GetType().Name) is { } slotRow)
                yield return $"{slotRow.slotEffect}: {effect.GetRealDesc(slotRow.slotDesc, battle)}";
        }
    }
}
