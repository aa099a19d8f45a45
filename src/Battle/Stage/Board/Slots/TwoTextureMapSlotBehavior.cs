/*
 * Adds a middle picture, a frame, a label and a particle effect to the plain tile. SetTexture lets
 * the base draw the face, drops the old particles and sets each extra from the effect's table row.
 * Extras without a value are hidden, so nothing of the previous slot stays visible.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>A slot with a second picture on its face, a frame, a label and an effect.</summary>
public class TwoTextureMapSlotBehavior : MapSlotBehavior
{
    public Renderer? planeRenderer;
    public Text? textMesh;
    public Renderer? frameEffectRenderer;
    private SceneObject? particleSystemInSlot;

    public override void SetTexture(bool ShowPreEffect, WonderSundry? wonder)
    {
        base.SetTexture(ShowPreEffect, wonder);
        // A slot can be textured many times; without this, each pass would leave another particle
        // object on the tile.
        if (particleSystemInSlot != null) Destroy(particleSystemInSlot);
        particleSystemInSlot = null;

        var effect = EffectToShow(ShowPreEffect);
        // Wonders, shops and draws get no row, as SlotFaces picks their face by other means; the
        // null row then hides picture and frame and skips the particles.
        var row = effect is null or MapSlotEffect_Wonder or MapSlotEffect_IngredientShopBase or MapSlotEffect_PreEffect ? null : SlotFaces.RowOf(effect);
        Show(planeRenderer, row?.middleTextureName);
        Show(frameEffectRenderer, row?.frameTextureName);
        ShowLabel(effect switch
        {
            MapSlotEffect_RewardMapBase reward => reward.GetStringInGrid(),
            MapSlotEffect_PreEffect drawn => $"{drawn.mainGroupName}\n{drawn.subGroupName}",
            _ => null,
        });
        SetParticleSystem(row?.particleSystemInSlot);
    }

    public void SetParticleSystem(string? psName)
    {
        // An empty name, a missing face or an effect that cannot be found leaves the tile without
        // particles. The field is just overwritten below, so the previous effect must be gone by
        // now.
        if (string.IsNullOrEmpty(psName) || rendererSlotFace == null || StaticDataGetter.LoadSlotEffectObject(psName) is not { } made) return;
        particleSystemInSlot = made;
        // The effect hangs on the face, and place and scale are reset so that it sits at the
        // centre at its normal size.
        made.Transform.SetParent(rendererSlotFace.Transform, keepWorldPlace: false);
        made.Transform.LocalPosition = default;
        made.Transform.LocalScale = Vector3.One;
    }

    private void ShowLabel(string? text)
    {
        if (textMesh == null) return;
        textMesh.Object.Active = text != null;
        if (text != null) textMesh.Content = text;
    }

    private static void Show(Renderer? renderer, string? texture)
    {
        if (renderer == null) return;
        renderer.Object.Active = !string.IsNullOrEmpty(texture);
        if (!string.IsNullOrEmpty(texture)) renderer.OwnMaterial.MainTexture = StaticDataGetter.LoadMiddleSlotTexture(texture);
    }
}
