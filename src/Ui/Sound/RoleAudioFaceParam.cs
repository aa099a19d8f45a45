using Engine;

namespace ZarnGame.Ui;

/// <summary>How one character takes events, written down in a template.</summary>
public class RoleAudioFaceParam : Component
{
    public RoleId RoleId;
    public List<AudioFaceData> Datas = [];

    /// <summary>The first entry for the event, or <c>null</c>.</summary>
    public AudioFaceData? Find(string eventName) => Datas.Find(entry => entry.EventName == eventName);

    public AudioFaceData? Find(CharacterEvent characterEvent) => Find($"{characterEvent}");
}
