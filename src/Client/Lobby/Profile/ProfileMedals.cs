using Engine;

namespace ZarnGame.Client;

/// <summary>The base of a medal strip. The profile fills each one that its template holds.</summary>
public abstract class ProfileMedals : Component
{
    public abstract void Show(Dictionary<string, List<PlayerOwnedMedalDBEntity>> medals, bool isMe);
}
