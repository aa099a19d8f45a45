namespace ZarnGame.Client;

/// <summary>The popup that offers to watch a shared replay; found by type.</summary>
public interface IReplayLinkPopup
{
    void Init(string link);
}
