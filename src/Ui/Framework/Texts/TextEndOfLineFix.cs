using Engine;

namespace ZarnGame.Ui;

/// <summary>Prevents line breaks at blanks in its text, whoever sets the text.</summary>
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
