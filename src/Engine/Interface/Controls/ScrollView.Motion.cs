/*
 * Works out where the scrolled content stands, both while it moves by itself and when code sets a
 * position. The late frame calls MoveOn unless a drag is going on; it measures with Bounds,
 * carries place and speed on by the frame's time and stores both. Dragging goes through Stretch
 * and MoveContent instead. MoveOn, MoveContent and Bounds rely on their callers to have checked
 * that there is a content.
 */
using System.Numerics;

namespace Engine;

public partial class ScrollView
{
    private void MoveOn(float seconds)
    {
        var back = Bounds().WayBack(Vector2.Zero);
        if (back == Vector2.Zero && Velocity == Vector2.Zero) return;
        var place = Content!.AnchoredPosition;
        var speed = Velocity;
        for (var axis = 0; axis < 2; axis++)
        {
            // An axis beyond its end is left to the spring, while the other one may still glide.
            if (Elastic && back[axis] != 0)
            {
                (place[axis], speed[axis]) = SpringBack(place[axis] + back[axis], back[axis], speed[axis], seconds);
                continue;
            }
            // The power of the time makes the loss independent of the frame rate: at 0.135, a
            // speed of 1000 falls to about 367 in half a second.
            speed[axis] = Inertia ? speed[axis] * MathF.Pow(Deceleration, seconds) : 0;
            // The power alone would never reach zero, and MoveOn would never come to rest.
            if (MathF.Abs(speed[axis]) < LeastSpeed) speed[axis] = 0;
            place[axis] += speed[axis] * seconds;
        }
        if (!Elastic)
        {
            // Bounds still measures the old place, so the planned move is passed along.
            var firm = Bounds().WayBack(place - Content.AnchoredPosition);
            place += firm;
            if (firm.X != 0) speed.X = 0;
            if (firm.Y != 0) speed.Y = 0;
        }
        Velocity = speed;
        MoveContent(place);
    }

    /// <summary>A critically damped spring.</summary>
    private (float Place, float Speed) SpringBack(float rest, float back, float speed, float seconds)
    {
        var strength = 2 / Math.Max(Elasticity, 0.001f);
        var fading = MathF.Exp(-strength * seconds);
        // With an elasticity of 0.1, 100 units of way back and no speed, 0.1 seconds leave (-200 -
        // 100) * 0.135, about 41 units to go.
        var pull = (speed - (strength * back)) * seconds;
        var distance = (pull - back) * fading;
        speed = (speed - (strength * pull)) * fading;
        // The curve only approaches its end, so the last bit is skipped.
        return MathF.Abs(distance) < 0.5f && MathF.Abs(speed) < 20 ? (rest, 0) : (rest + distance, speed);
    }

    /// <summary>The rubber-band resistance beyond an end.</summary>
    private Vector2 Stretch(Vector2 back)
    {
        // Overshooting by 100 in a view of 400 shows as about 48; the result stays below the
        // view's size.
        var size = View.Size;
        return new Vector2(Along(back.X, size.X), Along(back.Y, size.Y));

        static float Along(float back, float size) =>
            back == 0 || size <= 0 ? 0 : (1 - (1 / ((MathF.Abs(back) * 0.55f / size) + 1))) * size * MathF.Sign(back);
    }

    private void MoveContent(Vector2 place)
    {
        var now = Content!.AnchoredPosition;
        if (!Horizontal) place.X = now.X;
        if (!Vertical) place.Y = now.Y;
        Content.AnchoredPosition = place;
    }

    private float PositionAlong(Axis axis) => Content == null ? 0 : Bounds().Position((int)axis);

    private void MoveTo(Axis axis, float position)
    {
        if (Content == null) return;
        // The content's size decides what the position means.
        Layout.UpdateNow();
        var place = Content.AnchoredPosition;
        // With 200 units hidden, position 0.25 puts the content's lower edge 50 below the view's.
        place[(int)axis] += Bounds().WayTo((int)axis, position);
        Content.AnchoredPosition = place;
        var speed = Velocity;
        speed[(int)axis] = 0;
        Velocity = speed;
    }

    private ScrollBounds Bounds()
    {
        var (viewMin, viewSize) = View.LocalRect;
        var (min, size) = Content!.LocalRect;
        var max = min + size;
        // Walk the local transforms; going through world space would add rounding errors while a popup moves.
        for (Transform? at = Content; at is not null && !ReferenceEquals(at, View); at = at.Parent)
        {
            var (scale, place) = (at.LocalScale, at.LocalPosition);
            min = (min * new Vector2(scale.X, scale.Y)) + new Vector2(place.X, place.Y);
            max = (max * new Vector2(scale.X, scale.Y)) + new Vector2(place.X, place.Y);
        }
        // A content smaller than the view rests where its pivot says.
        var missing = Vector2.Max(Vector2.Zero, viewSize - (max - min));
        // The missing room is added around the content: 40 units at pivot 0.5 give 20 on either
        // side, so WayBack leads to that resting place.
        min -= missing * Content.Pivot;
        max += missing * (Vector2.One - Content.Pivot);
        return new ScrollBounds(viewMin, viewMin + viewSize, min, max, Horizontal, Vertical);
    }
}
