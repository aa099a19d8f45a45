using Engine;

namespace ZarnGame.Client;

/// <summary>The base of the rows of a <see cref="LeaderBoardPopupBase"/>.</summary>
[NeedsRect]
public class LeaderBoardPopupItemBase : Component
{
    public virtual void SetData(LeaderBoard_ToClient_SingleData data) { }
}
