using Engine;

namespace ZarnGame.Ui;

/// <summary>How a character takes an event: what it says and does.</summary>
[TemplateRecord]
public class AudioFaceData
{
    /// <summary>A <see cref="CharacterEvent"/>'s name.</summary>
    public string EventName { get; set; } = "";

    /// <summary>The line that it says.</summary>
    public string AudioName { get; set; } = "";

    /// <summary>How its token moves.</summary>
    public PlayerState State { get; set; }

    /// <summary>The id of the speech bubble's text; 0 for none.</summary>
    public int TextId { get; set; }

    /// <summary>The sound and the effect of the event itself.</summary>
    public TriggerEvent triggerEvent { get; set; } = TriggerEvent.NONE;
}
