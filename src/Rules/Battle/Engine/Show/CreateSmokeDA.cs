/*
 * Carries a position and the event tied to it. The constructor demands all four values, so the
 * initial NONE survives only if a caller passes it.
 */
namespace ZarnGame;

public class CreateSmokeDA : DisplayActionBase
{
    public int x;
    public int y;
    public TriggerEvent triggerEvent = TriggerEvent.NONE;
    public bool triggerInMiddle;

    public CreateSmokeDA(int x, int y, TriggerEvent triggerEvent, bool triggerInMiddle)
    {
        this.x = x;
        this.y = y;
        this.triggerEvent = triggerEvent;
        this.triggerInMiddle = triggerInMiddle;
    }
}
