namespace ZarnGame;

/// <summary>Play cards that each blow up as many NPCs as the second parameter says.</summary>
public class MissileBombCombo_InCampaignQuest : ClearNPC_InCampaignQuest
{
    protected override bool Counts(NPCRemoveDA removal) => removal.removeMehtod == ENPCRemoveMethod.Explosion;
}
