/*
 * Holds the start and end slot of one NPC step for the display; it adds no change to the model
 * itself.
 */
namespace ZarnGame;

public class NPC_AnimationMoveOneStepDA : DisplayActionBase
{
    public int startX;
    public int startY;
    public int endX;
    public int endY;
    public int npcId;

    public NPC_AnimationMoveOneStepDA(int startX, int startY, int endX, int endY, int npcId)
    {
        this.startX = startX;
        this.startY = startY;
        this.endX = endX;
        this.endY = endY;
        this.npcId = npcId;
    }
}
