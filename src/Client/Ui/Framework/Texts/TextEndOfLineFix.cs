using Engine;

namespace ZarnGame;

/// <summary>Its text never ends a line at a blank, whoever sets it.</summary>
[NeedsRect]
public class TextEndOfLineFix : Component
{
    [NotCopied] private Text? m_text;

    protected override void OnCreated()
    {
        m_text = GetComponent<Text>();
        if (m_text == null) return;
        m_text.Outdated += Fix;
        Fix();
    }

    protected override void OnDestroyed()
    {
        if (m_text is not null) m_text.Outdated -= Fix;
    }

    private void Fix() => m_text!.Content = m_text.Content.KeepTogether();
}
