/*
 * Carries the data for one step of a named effect between two cells; it is tied to no player and
 * overrides nothing from DisplayActionBase.
 */
namespace ZarnGame;

public class EffectMoveOneStepDA : DisplayActionBase
{
    public int startX;
    public int startY;
    public int endX;
    public int endY;
    public string effectName;
    public int index;

    public EffectMoveOneStepDA(string effectName, int startX, int startY, int endX, int endY, int index)
    {
        this.effectName = effectName;
        this.startX = startX;
        this.startY = startY;
        this.endX = endX;
        this.endY = endY;
        this.index = index;
    }
}
