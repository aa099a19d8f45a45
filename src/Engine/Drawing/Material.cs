using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>A look with values for its properties. Renderers share it unless they ask for a copy of their own.</summary>
public sealed class Material : EngineObject
{
    private Look look;
    private long ownStamp = ChangeStamp.Next();

    public Material(Look look, string name = "")
    {
        this.look = look;
        Name = name.Length > 0 ? name : look.Name;
    }

    /// <summary>Uses the look of that name; see <see cref="Look.Find"/>.</summary>
    public Material(string look) : this(Look.Find(look) ?? Look.Plain) { }

    public Material(Material source) : this(source.look, source.Name) => Properties = source.Properties.Copy();

    public string Name { get; set; }

    public Look Look
    {
        get => look;
        set
        {
            look = value;
            ownStamp = ChangeStamp.Next();
        }
    }

    public MaterialProperties Properties { get; } = new();

    /// <summary>The property "_Color".</summary>
    public SKColor Color
    {
        get => GetColor("_Color");
        set => SetColor("_Color", value);
    }

    /// <summary>The property "_MainTex". It replaces a renderer's own picture; interface images use it only if they have no sprite.</summary>
    public Texture? MainTexture
    {
        get => GetTexture("_MainTex");
        set => SetTexture("_MainTex", value);
    }

    internal long Stamp => Math.Max(ownStamp, Properties.Stamp);

    public void SetFloat(string name, float value) => Properties.SetFloat(name, value);

    public void SetVector(string name, Vector4 value) => Properties.SetVector(name, value);

    public void SetColor(string name, SKColor value) => Properties.SetColor(name, value);

    public void SetTexture(string name, Texture? value) => Properties.SetTexture(name, value);

    /// <summary>The value, or 0 when it was never set.</summary>
    public float GetFloat(string name) => Properties.TryGetFloat(name, out var value) ? value : 0;

    public Vector4 GetVector(string name) => Properties.TryGetVector(name, out var value) ? value : default;

    /// <summary>The value, or white when it was never set.</summary>
    public SKColor GetColor(string name) => Properties.TryGetColor(name, out var value) ? value : SKColors.White;

    public Texture? GetTexture(string name) => Properties.TryGetTexture(name, out var value) ? value : null;
}
