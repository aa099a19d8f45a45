/*
 * Tracks a window that opens when the target player plays a card and closes at the next dice roll
 * by anyone. Removals reach OnRemoved only while it is open, and derived quests decide what they
 * add.
 */
namespace ZarnGame;

/// <summary>Counts the NPCs that go between the player's card and the next throw.</summary>
public abstract class CardWindowQuestBase : InCampaignQuestBase
{
    protected bool canCount;

    public override void HandleDisplayAction(DisplayActionBase da)
    {
        switch (da)
        {
            case PlayCardDA play when play.input.casterIndex == targetPlayerIndex:
                // Set before the hook, because ClearNPC_InCampaignQuest may close the window again
                // inside it.
                canCount = true;
                OnCardPlayed();
                break;
            case RollDiceDA:
                canCount = false;
                break;
            case NPCRemoveDA removal when canCount:
                OnRemoved(removal);
                break;
        }
    }

    protected virtual void OnCardPlayed() { }

    protected abstract void OnRemoved(NPCRemoveDA removal);
}
