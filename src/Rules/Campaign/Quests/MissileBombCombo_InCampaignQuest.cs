namespace ZarnGame;

/// <summary>Play cards that each set off as many bombs as the second parameter says.</summary>
public class MissileBombCombo_InCampaignQuest : ClearNPC_InCampaignQuest
{
    // A blast also sweeps traps away.
    protected override bool Counts(NPCRemoveDA removal) =>
        removal.removeMehtod == ENPCRemoveMethod.Explosion && removal.removeNPC is { } npc && NPCBase.IsBombNPC(npc.npcType);
}
